namespace VeskaTcg.Engine.Cards.qBD24;

/// <summary>The birthday card of DOLu.</summary>
public sealed class qBD24_001 : GreenBirthday;

/// <summary>The birthday card of Elbrisca Castrolen.</summary>
public sealed class qBD24_002 : GreenBirthday;

/// <summary>The birthday card of Ailbreth Calderis.</summary>
public sealed class qBD24_003 : YellowBirthday;

/// <summary>The birthday card of Celvanti Fastrova.</summary>
public sealed class qBD24_004 : WhiteBirthday;

/// <summary>The birthday card of Cyrvadel Elvinoth.</summary>
public sealed class qBD24_005 : WhiteBirthday;

/// <summary>The birthday card of Arkenvo Poscavel.</summary>
public sealed class qBD24_006 : PurpleBirthday;

/// <summary>The birthday card of Carnolth Varvonel.</summary>
public sealed class qBD24_007 : YellowBirthday;

/// <summary>The birthday card of Dastrova Jastenor.</summary>
public sealed class qBD24_008 : WhiteBirthday;

/// <summary>The birthday card of Gastrimo Zelquara.</summary>
public sealed class qBD24_009 : GreenBirthday;

/// <summary>The birthday card of Byskelan Nurdessa.</summary>
public sealed class qBD24_010 : BlueBirthday;

/// <summary>The birthday card of Borvintel Aldomeer.</summary>
public sealed class qBD24_011 : PurpleBirthday;

/// <summary>The birthday card of Lobrevan Brenquila.</summary>
public sealed class qBD24_012 : WhiteBirthday;

/// <summary>The birthday card of Kravmo+ Helmuvras.</summary>
public sealed class qBD24_013 : PurpleBirthday;

/// <summary>The birthday card of Elmiren Taldomir.</summary>
public sealed class qBD24_014 : BlueBirthday;

/// <summary>The birthday card of Agmorra Morlevan.</summary>
public sealed class qBD24_015 : RedBirthday;

/// <summary>The birthday card of Embrasil Cabrinth.</summary>
public sealed class qBD24_016 : BlueBirthday;

/// <summary>The birthday card of Lembrino Narvesca.</summary>
public sealed class qBD24_017 : GreenBirthday;

/// <summary>The birthday card of Frosivel Zantovel.</summary>
public sealed class qBD24_018 : YellowBirthday;

/// <summary>The birthday card of Dekkorin Ralbrino.</summary>
public sealed class qBD24_019 : RedBirthday;

/// <summary>The birthday card of Halvinox Harvetto.</summary>
public sealed class qBD24_020 : BlueBirthday;

/// <summary>The birthday card of Dormatha Labrunek.</summary>
public sealed class qBD24_021 : RedBirthday;

/// <summary>The birthday card of Mabrunek Zastrova.</summary>
public sealed class qBD24_022 : GreenBirthday;

/// <summary>The birthday card of Krosivel Tesk'avel.</summary>
public sealed class qBD24_023 : PurpleBirthday;

/// <summary>The birthday card of Kormalin Molsmund.</summary>
public sealed class qBD24_024 : BlueBirthday;

/// <summary>The birthday card of Nabrunek Yobrevan.</summary>
public sealed class qBD24_025 : GreenBirthday;

/// <summary>The birthday card of Kurdessa Fekkorin.</summary>
public sealed class qBD24_026 : BlueBirthday;

/// <summary>The birthday card of Nerivelle Imtravo.</summary>
public sealed class qBD24_027 : BlueBirthday;

/// <summary>The birthday card of Jantrevo Orelkinar Hinthorva.</summary>
public sealed class qBD24_028 : RedBirthday;

/// <summary>The birthday card of Jervisca Golsmund.</summary>
public sealed class qBD24_029 : RedBirthday;

/// <summary>The birthday card of Hespra Nivelkar.</summary>
public sealed class qBD24_030 : YellowBirthday;

/// <summary>The birthday card of Pambresa Sivolant.</summary>
public sealed class qBD24_031 : BlueBirthday;

/// <summary>The birthday card of Pivrenta Yolsmund.</summary>
public sealed class qBD24_032 : WhiteBirthday;

/// <summary>The birthday card of Poldani Linthorva.</summary>
public sealed class qBD24_033 : WhiteBirthday;

/// <summary>The birthday card of Relquara Ralbrino.</summary>
public sealed class qBD24_034 : BlueBirthday;

/// <summary>The birthday card of Melvarka Welquara.</summary>
public sealed class qBD24_035 : YellowBirthday;

/// <summary>The birthday card of Rosmerin Gorsevin.</summary>
public sealed class qBD24_036 : YellowBirthday;

/// <summary>The birthday card of Onthorva.</summary>
public sealed class qBD24_037 : PurpleBirthday;

/// <summary>The birthday card of Ovandrel Gervasko.</summary>
public sealed class qBD24_038 : PurpleBirthday;

/// <summary>The birthday card of Sendoril Gildrova.</summary>
public sealed class qBD24_039 : YellowBirthday;

/// <summary>The birthday card of Rebrasko Mandrevo.</summary>
public sealed class qBD24_040 : WhiteBirthday;

/// <summary>The birthday card of Lalvinox Hesvarin.</summary>
public sealed class qBD24_041 : RedBirthday;

/// <summary>The birthday card of Rulquinel Fiskaren.</summary>
public sealed class qBD24_042 : BlueBirthday;

/// <summary>The birthday card of Turdessa Tulvanta.</summary>
public sealed class qBD24_043 : WhiteBirthday;

/// <summary>The birthday card of Maldorin Olbrisca.</summary>
public sealed class qBD24_044 : RedBirthday;

/// <summary>The birthday card of Wostemi Ortanvel.</summary>
public sealed class qBD24_045 : WhiteBirthday;

/// <summary>The birthday card of Rurdessa Hulvadra.</summary>
public sealed class qBD24_046 : PurpleBirthday;

/// <summary>The birthday card of Surdessa Azuldren.</summary>
public sealed class qBD24_047 : PurpleBirthday;

/// <summary>The birthday card of Threnova Duskarel.</summary>
public sealed class qBD24_048 : PurpleBirthday;

/// <summary>The birthday card of Zedrimar Pemtravo.</summary>
public sealed class qBD24_049 : WhiteBirthday;

/// <summary>The birthday card of Udvarsa Cerpolin.</summary>
public sealed class qBD24_050 : YellowBirthday;

/// <summary>The birthday card of Zembrisa Yambrosa.</summary>
public sealed class qBD24_051 : WhiteBirthday;

/// <summary>The birthday card of Nalvinox Zelvanto.</summary>
public sealed class qBD24_052 : RedBirthday;

/// <summary>The birthday card of Tarnovel Fiorvane.</summary>
public sealed class qBD24_053 : BlueBirthday;

/// <summary>The birthday card of Orosivel Endriveth.</summary>
public sealed class qBD24_054 : GreenBirthday;

/// <summary>The birthday card of Quelisa Tastrova.</summary>
public sealed class qBD24_055 : GreenBirthday;

/// <summary>The birthday card of Ulmestra Cerovin.</summary>
public sealed class qBD24_056 : YellowBirthday;

/// <summary>The birthday card of Pantrelo Ozmorna.</summary>
public sealed class qBD24_057 : RedBirthday;

/// <summary>The birthday card of Ulbresca Odvarsa.</summary>
public sealed class qBD24_058 : GreenBirthday;

/// <summary>The birthday card of Wistrova Sinthorva.</summary>
public sealed class qBD24_059 : GreenBirthday;

/// <summary>The birthday card of Ulvarin Kelquara.</summary>
public sealed class qBD24_060 : YellowBirthday;

/// <summary>The birthday card of Purdessa Ulgravis.</summary>
public sealed class qBD24_061 : RedBirthday;

/// <summary>The birthday card of Wivrenta Julquinel.</summary>
public sealed class qBD24_062 : PurpleBirthday;

/// <summary>The birthday card of Roscavel Zormenda.</summary>
public sealed class qBD24_063 : RedBirthday;

/// <summary>The birthday card of Zervolde Drumvase.</summary>
public sealed class qBD24_064 : GreenBirthday;

/// <summary>The birthday card of Wurdessa Tarvessa.</summary>
public sealed class qBD24_065 : PurpleBirthday;

/// <summary>The birthday card of Selgravis Nuvarel.</summary>
public sealed class qBD24_066 : RedBirthday;

/// <summary>The birthday card of Zaldomir Velkadine.</summary>
public sealed class qBD24_067 : YellowBirthday;
