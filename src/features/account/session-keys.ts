export * from '#/shell/session-keys'
