/**
 * Suburbs and towns whose house price (thousands of dollars) and people (thousands) are roughly
 * known. Prices everywhere else are drawn from the nearest of these.
 */
const ROWS = `
3000 Melbourne 1200 54.9
3006 Southbank 1150 22.6
3011 Footscray 950 17.1
3013 Yarraville 1150 15.6
3016 Williamstown 1500 14.4
3020 Sunshine 780 9.4
3021 St Albans 680 38
3029 Tarneit 650 56.4
3029 Hoppers Crossing 620 37.2
3030 Point Cook 770 66.8
3030 Werribee 610 50
3037 Sydenham 680 10.6
3040 Essendon 1700 21.2
3039 Moonee Ponds 1500 16.2
3046 Glenroy 750 23.8
3053 Carlton 1450 16
3056 Brunswick 1300 24.9
3058 Coburg 1150 26.6
3064 Craigieburn 650 65.2
3065 Fitzroy 1650 10.4
3068 Fitzroy North 1700 12.8
3066 Collingwood 1250 9.2
3067 Abbotsford 1250 9.1
3070 Northcote 1550 25.3
3072 Preston 1050 33.8
3073 Reservoir 870 51.1
3076 Epping 690 33.5
3079 Ivanhoe 1650 13.4
3084 Heidelberg 1150 7.4
3095 Eltham 1150 18.8
3101 Kew 2650 24.5
3103 Balwyn 2700 13.5
3108 Doncaster 1600 25
3121 Richmond 1450 28.6
3121 Cremorne 1350 2.2
3121 Burnley 1400 1
3122 Hawthorn 2500 22.3
3124 Camberwell 2450 21.9
3128 Box Hill 1650 14.4
3134 Ringwood 1000 19.1
3136 Croydon 900 28.6
3140 Lilydale 850 17.3
3141 South Yarra 2200 25.1
3142 Toorak 4900 12.8
3144 Malvern 2700 9.9
3145 Malvern East 2100 22.3
3149 Mount Waverley 1650 35.3
3150 Glen Waverley 1700 42.6
3161 Caulfield North 2300 16.9
3168 Clayton 1150 18.9
3175 Dandenong 720 30.1
3181 Prahran 1650 12.2
3182 St Kilda 1600 19.5
3184 Elwood 2000 16.1
3186 Brighton 3150 23.2
3192 Cheltenham 1200 23.9
3199 Frankston 740 37.3
3204 Bentleigh 1650 17.9
3207 Port Melbourne 1650 17.6
3337 Melton 480 7.9
3429 Sunbury 660 38.9
3777 Healesville 800 7.6
3805 Narre Warren 780 27.7
3806 Berwick 900 50.3
3810 Pakenham 640 54.1
3931 Mornington 1100 25.8
3943 Sorrento 1900 2
3944 Portsea 2900 0.8
3977 Cranbourne 660 21.3
3220 Geelong 830 5.6
3228 Torquay 1200 18.5
3232 Lorne 1700 1.3
3233 Apollo Bay 950 1.8
3280 Warrnambool 590 31
3305 Portland 380 10
3350 Ballarat Central 620 5.4
3377 Ararat 330 8.5
3400 Horsham 360 17
3418 Nhill 190 2.4
3450 Castlemaine 750 7.5
3460 Daylesford 850 2.8
3500 Mildura 430 35
3550 Bendigo 570 6
3564 Echuca 560 15
3585 Swan Hill 380 11
3630 Shepparton 430 32
3677 Wangaratta 500 19
3690 Wodonga 570 22
3840 Morwell 300 14.4
3844 Traralgon 480 27
3850 Sale 440 15
3875 Bairnsdale 470 11
3922 Cowes 750 6.6
2000 Sydney 2400 16.7
2010 Surry Hills 2200 15.8
2021 Paddington 3400 12.7
2022 Bondi Junction 2900 10.4
2026 Bondi 3900 10.4
2026 Bondi Beach 4200 11.5
2027 Point Piper 12000 1.4
2028 Double Bay 5500 4.7
2030 Vaucluse 7200 9.1
2031 Randwick 3000 29
2034 Coogee 3700 14.8
2035 Maroubra 2800 30.7
2040 Leichhardt 2100 14.8
2041 Balmain 2500 10.4
2042 Newtown 2000 14.7
2204 Marrickville 2000 26.6
2060 North Sydney 2800 8.9
2066 Lane Cove 2900 11.9
2067 Chatswood 3000 25.5
2077 Hornsby 1800 24
2088 Mosman 5200 28.3
2095 Manly 4300 16.3
2099 Dee Why 2600 23.4
2108 Palm Beach 4800 1.6
2112 Ryde 2100 31.9
2121 Epping 2400 29.6
2134 Burwood 2600 16
2135 Strathfield 3200 25.9
2144 Auburn 1350 39.3
2148 Blacktown 1080 50.9
2150 Parramatta 1450 30.2
2154 Castle Hill 2200 39.6
2170 Liverpool 1050 31.1
2200 Bankstown 1250 34.9
2220 Hurstville 1700 31.2
2230 Cronulla 3000 17.8
2250 Gosford 950 4.9
2260 Terrigal 1600 12.8
2291 Merewether 1700 11
2300 Newcastle 1300 3.9
2320 Maitland 720 2
2325 Cessnock 590 15
2340 Tamworth 480 35.4
2350 Armidale 500 23.9
2360 Inverell 400 12
2400 Moree 280 7.1
2430 Taree 500 16.7
2440 Kempsey 480 6
2444 Port Macquarie 850 47.7
2450 Coffs Harbour 820 27.1
2460 Grafton 450 10.4
2478 Ballina 1100 8.2
2480 Lismore 480 16
2481 Byron Bay 2400 6.3
2485 Tweed Heads 950 9.2
2500 Wollongong 1200 18.9
2529 Shellharbour 1000 3.7
2533 Kiama 1500 7.4
2536 Batemans Bay 800 1.5
2541 Nowra 650 9.9
2548 Merimbula 950 4
2550 Bega 650 5
2560 Campbelltown 900 16.6
2570 Camden 1050 3.3
2576 Bowral 1600 10.8
2582 Yass 650 6
2580 Goulburn 600 24
2620 Queanbeyan 800 38
2640 Albury 600 25
2650 Wagga Wagga 540 49
2680 Griffith 520 20
2710 Deniliquin 370 7
2750 Penrith 950 17.9
2753 Richmond 900 5.4
2770 Mount Druitt 850 16.7
2780 Katoomba 780 8.3
2795 Bathurst 620 36
2800 Orange 640 41.9
2830 Dubbo 500 43.5
2835 Cobar 230 3.9
2840 Bourke 150 1.8
2850 Mudgee 720 12
2870 Parkes 430 10.8
2880 Broken Hill 200 17.6
4000 Brisbane City 1500 12.6
4005 New Farm 2600 12.5
4007 Ascot 2700 6.6
4017 Sandgate 1100 5
4020 Redcliffe 820 10.9
4032 Chermside 950 12.1
4064 Paddington 1800 8.9
4068 Indooroopilly 1600 13.6
4077 Inala 680 15.3
4101 West End 1600 14.7
4109 Sunnybank 1250 8.9
4114 Logan Central 620 6.4
4152 Carindale 1450 16.3
4163 Cleveland 1000 15.9
4178 Wynnum 1050 14
4207 Beenleigh 660 8.4
4215 Southport 950 36.8
4217 Surfers Paradise 1900 26.4
4218 Broadbeach 2500 6.8
4220 Burleigh Heads 1700 10.6
4226 Robina 1200 25.7
4300 Springfield Lakes 730 17.1
4305 Ipswich 600 2.5
4350 Toowoomba City 560 2.2
4370 Warwick 420 12.3
4455 Roma 330 6.8
4480 Quilpie 110 0.6
4482 Birdsville 110 0.1
4509 North Lakes 870 23
4510 Caboolture 690 29.5
4551 Caloundra 1150 4.8
4558 Maroochydore 1250 20.6
4560 Nambour 750 12.1
4567 Noosa Heads 2200 5.1
4570 Gympie 560 11.3
4610 Kingaroy 420 10.3
4650 Maryborough 420 15.4
4655 Urangan 680 10.7
4670 Bundaberg 450 12
4680 Gladstone 430 9
4700 Rockhampton 420 14
4720 Emerald 400 14.9
4730 Longreach 220 2.9
4740 Mackay 480 12
4802 Airlie Beach 750 1.3
4810 Townsville 560 3.2
4820 Charters Towers 190 8
4825 Mount Isa 270 18
4860 Innisfail 320 7.2
4870 Cairns 600 9
4877 Port Douglas 850 3.7
5000 Adelaide 950 18.2
5006 North Adelaide 1500 6.8
5015 Port Adelaide 650 1.3
5022 Henley Beach 1450 6.1
5045 Glenelg 1500 3.6
5061 Unley 1500 4.4
5065 Toorak Gardens 2200 2.8
5066 Burnside 1700 3.1
5067 Norwood 1300 6.1
5082 Prospect 1100 14
5092 Modbury 700 5.8
5108 Salisbury 550 8.6
5112 Elizabeth 430 1.2
5118 Gawler 560 0.8
5152 Stirling 1200 3
5162 Morphett Vale 600 24.3
5211 Victor Harbor 650 4.8
5251 Mount Barker 670 17.5
5253 Murray Bridge 410 15
5290 Mount Gambier 430 26
5341 Renmark 330 4.7
5453 Clare 450 3.4
5540 Port Pirie 210 9
5600 Whyalla 260 5
5606 Port Lincoln 430 14.4
5690 Ceduna 240 2.3
5700 Port Augusta 230 12
5723 Coober Pedy 110 1.6
6000 Perth 850 13.7
6008 Subiaco 1700 9.9
6009 Dalkeith 3600 4.4
6011 Cottesloe 3100 7.7
6011 Peppermint Grove 4500 1.6
6019 Scarborough 1150 17.6
6027 Joondalup 750 9.7
6056 Midland 550 5.6
6062 Morley 700 22.5
6100 Victoria Park 950 9.6
6112 Armadale 550 13.8
6153 Applecross 2100 7
6160 Fremantle 1250 9.2
6168 Rockingham 600 15
6171 Baldivis 640 37.7
6210 Mandurah 560 8
6230 Bunbury 560 6
6280 Busselton 750 4
6285 Margaret River 850 8
6330 Albany 570 5
6401 Northam 340 6.6
6415 Merredin 200 2.4
6430 Kalgoorlie 350 3.8
6450 Esperance 500 4
6530 Geraldton 420 3.3
6714 Karratha 600 3.6
6721 Port Hedland 470 4
6725 Broome 680 4
6770 Halls Creek 160 1.6
7000 Hobart 1050 2.9
7005 Sandy Bay 1250 12.3
7010 Glenorchy 600 11.7
7025 Richmond 850 1
7050 Kingston 770 11.3
7215 Bicheno 700 1
7250 Launceston 620 4.5
7310 Devonport 480 14.4
7320 Burnie 430 5
7467 Queenstown 190 1.8
0800 Darwin City 900 7.7
0810 Nightcliff 750 4
0820 Parap 900 2.9
0850 Katherine 370 6
0860 Tennant Creek 180 3.1
0870 Alice Springs 480 9
0880 Nhulunbuy 450 3.2
2600 Yarralumla 2100 3.1
2602 Ainslie 1500 5.4
2603 Forrest 3000 1.7
2604 Kingston 1500 5.2
2902 Kambah 850 15.7
2617 Belconnen 800 9.5
2912 Gungahlin 950 7.8
`

export type KnownSuburb = { postcode: string; name: string; housePrice: number; people: number }

export const knownSuburbs: KnownSuburb[] = ROWS.trim()
  .split('\n')
  .map((row) => {
    const [postcode = '', ...rest] = row.split(' ')
    const people = Math.round(Number(rest.pop()) * 1000)
    const housePrice = Number(rest.pop()) * 1000
    return { postcode, name: rest.join(' '), housePrice, people }
  })
