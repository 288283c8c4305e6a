using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBD24;

/// <summary>The birthday card of DOLu.</summary>
public sealed class qBD24_001() : BirthdayOshi(CardColor.Green);

/// <summary>The birthday card of Elbrisca Castrolen.</summary>
public sealed class qBD24_002() : BirthdayOshi(CardColor.Green);

/// <summary>The birthday card of Ailbreth Calderis.</summary>
public sealed class qBD24_003() : BirthdayOshi(CardColor.Yellow);

/// <summary>The birthday card of Celvanti Fastrova.</summary>
public sealed class qBD24_004() : BirthdayOshi(CardColor.White);

/// <summary>The birthday card of Cyrvadel Elvinoth.</summary>
public sealed class qBD24_005() : BirthdayOshi(CardColor.White);

/// <summary>The birthday card of Arkenvo Poscavel.</summary>
public sealed class qBD24_006() : BirthdayOshi(CardColor.Purple);

/// <summary>The birthday card of Carnolth Varvonel.</summary>
public sealed class qBD24_007() : BirthdayOshi(CardColor.Yellow);

/// <summary>The birthday card of Dastrova Jastenor.</summary>
public sealed class qBD24_008() : BirthdayOshi(CardColor.White);

/// <summary>The birthday card of Gastrimo Zelquara.</summary>
public sealed class qBD24_009() : BirthdayOshi(CardColor.Green);

/// <summary>The birthday card of Byskelan Nurdessa.</summary>
public sealed class qBD24_010() : BirthdayOshi(CardColor.Blue);

/// <summary>The birthday card of Borvintel Aldomeer.</summary>
public sealed class qBD24_011() : BirthdayOshi(CardColor.Purple);

/// <summary>The birthday card of Lobrevan Brenquila.</summary>
public sealed class qBD24_012() : BirthdayOshi(CardColor.White);

/// <summary>The birthday card of Kravmo+ Helmuvras.</summary>
public sealed class qBD24_013() : BirthdayOshi(CardColor.Purple);

/// <summary>The birthday card of Elmiren Taldomir.</summary>
public sealed class qBD24_014() : BirthdayOshi(CardColor.Blue);

/// <summary>The birthday card of Agmorra Morlevan.</summary>
public sealed class qBD24_015() : BirthdayOshi(CardColor.Red);

/// <summary>The birthday card of Embrasil Cabrinth.</summary>
public sealed class qBD24_016() : BirthdayOshi(CardColor.Blue);

/// <summary>The birthday card of Lembrino Narvesca.</summary>
public sealed class qBD24_017() : BirthdayOshi(CardColor.Green);

/// <summary>The birthday card of Frosivel Zantovel.</summary>
public sealed class qBD24_018() : BirthdayOshi(CardColor.Yellow);

/// <summary>The birthday card of Dekkorin Ralbrino.</summary>
public sealed class qBD24_019() : BirthdayOshi(CardColor.Red);

/// <summary>The birthday card of Halvinox Harvetto.</summary>
public sealed class qBD24_020() : BirthdayOshi(CardColor.Blue);

/// <summary>The birthday card of Dormatha Labrunek.</summary>
public sealed class qBD24_021() : BirthdayOshi(CardColor.Red);

/// <summary>The birthday card of Mabrunek Zastrova.</summary>
public sealed class qBD24_022() : BirthdayOshi(CardColor.Green);

/// <summary>The birthday card of Krosivel Tesk'avel.</summary>
public sealed class qBD24_023() : BirthdayOshi(CardColor.Purple);

/// <summary>The birthday card of Kormalin Molsmund.</summary>
public sealed class qBD24_024() : BirthdayOshi(CardColor.Blue);

/// <summary>The birthday card of Nabrunek Yobrevan.</summary>
public sealed class qBD24_025() : BirthdayOshi(CardColor.Green);

/// <summary>The birthday card of Kurdessa Fekkorin.</summary>
public sealed class qBD24_026() : BirthdayOshi(CardColor.Blue);

/// <summary>The birthday card of Nerivelle Imtravo.</summary>
public sealed class qBD24_027() : BirthdayOshi(CardColor.Blue);

/// <summary>The birthday card of Jantrevo Orelkinar Hinthorva.</summary>
public sealed class qBD24_028() : BirthdayOshi(CardColor.Red);

/// <summary>The birthday card of Jervisca Golsmund.</summary>
public sealed class qBD24_029() : BirthdayOshi(CardColor.Red);

/// <summary>The birthday card of Hespra Nivelkar.</summary>
public sealed class qBD24_030() : BirthdayOshi(CardColor.Yellow);

/// <summary>The birthday card of Pambresa Sivolant.</summary>
public sealed class qBD24_031() : BirthdayOshi(CardColor.Blue);

/// <summary>The birthday card of Pivrenta Yolsmund.</summary>
public sealed class qBD24_032() : BirthdayOshi(CardColor.White);

/// <summary>The birthday card of Poldani Linthorva.</summary>
public sealed class qBD24_033() : BirthdayOshi(CardColor.White);

/// <summary>The birthday card of Relquara Ralbrino.</summary>
public sealed class qBD24_034() : BirthdayOshi(CardColor.Blue);

/// <summary>The birthday card of Melvarka Welquara.</summary>
public sealed class qBD24_035() : BirthdayOshi(CardColor.Yellow);

/// <summary>The birthday card of Rosmerin Gorsevin.</summary>
public sealed class qBD24_036() : BirthdayOshi(CardColor.Yellow);

/// <summary>The birthday card of Onthorva.</summary>
public sealed class qBD24_037() : BirthdayOshi(CardColor.Purple);

/// <summary>The birthday card of Ovandrel Gervasko.</summary>
public sealed class qBD24_038() : BirthdayOshi(CardColor.Purple);

/// <summary>The birthday card of Sendoril Gildrova.</summary>
public sealed class qBD24_039() : BirthdayOshi(CardColor.Yellow);

/// <summary>The birthday card of Rebrasko Mandrevo.</summary>
public sealed class qBD24_040() : BirthdayOshi(CardColor.White);

/// <summary>The birthday card of Lalvinox Hesvarin.</summary>
public sealed class qBD24_041() : BirthdayOshi(CardColor.Red);

/// <summary>The birthday card of Rulquinel Fiskaren.</summary>
public sealed class qBD24_042() : BirthdayOshi(CardColor.Blue);

/// <summary>The birthday card of Turdessa Tulvanta.</summary>
public sealed class qBD24_043() : BirthdayOshi(CardColor.White);

/// <summary>The birthday card of Maldorin Olbrisca.</summary>
public sealed class qBD24_044() : BirthdayOshi(CardColor.Red);

/// <summary>The birthday card of Wostemi Ortanvel.</summary>
public sealed class qBD24_045() : BirthdayOshi(CardColor.White);

/// <summary>The birthday card of Rurdessa Hulvadra.</summary>
public sealed class qBD24_046() : BirthdayOshi(CardColor.Purple);

/// <summary>The birthday card of Surdessa Azuldren.</summary>
public sealed class qBD24_047() : BirthdayOshi(CardColor.Purple);

/// <summary>The birthday card of Threnova Duskarel.</summary>
public sealed class qBD24_048() : BirthdayOshi(CardColor.Purple);

/// <summary>The birthday card of Zedrimar Pemtravo.</summary>
public sealed class qBD24_049() : BirthdayOshi(CardColor.White);

/// <summary>The birthday card of Udvarsa Cerpolin.</summary>
public sealed class qBD24_050() : BirthdayOshi(CardColor.Yellow);

/// <summary>The birthday card of Zembrisa Yambrosa.</summary>
public sealed class qBD24_051() : BirthdayOshi(CardColor.White);

/// <summary>The birthday card of Nalvinox Zelvanto.</summary>
public sealed class qBD24_052() : BirthdayOshi(CardColor.Red);

/// <summary>The birthday card of Tarnovel Fiorvane.</summary>
public sealed class qBD24_053() : BirthdayOshi(CardColor.Blue);

/// <summary>The birthday card of Orosivel Endriveth.</summary>
public sealed class qBD24_054() : BirthdayOshi(CardColor.Green);

/// <summary>The birthday card of Quelisa Tastrova.</summary>
public sealed class qBD24_055() : BirthdayOshi(CardColor.Green);

/// <summary>The birthday card of Ulmestra Cerovin.</summary>
public sealed class qBD24_056() : BirthdayOshi(CardColor.Yellow);

/// <summary>The birthday card of Pantrelo Ozmorna.</summary>
public sealed class qBD24_057() : BirthdayOshi(CardColor.Red);

/// <summary>The birthday card of Ulbresca Odvarsa.</summary>
public sealed class qBD24_058() : BirthdayOshi(CardColor.Green);

/// <summary>The birthday card of Wistrova Sinthorva.</summary>
public sealed class qBD24_059() : BirthdayOshi(CardColor.Green);

/// <summary>The birthday card of Ulvarin Kelquara.</summary>
public sealed class qBD24_060() : BirthdayOshi(CardColor.Yellow);

/// <summary>The birthday card of Purdessa Ulgravis.</summary>
public sealed class qBD24_061() : BirthdayOshi(CardColor.Red);

/// <summary>The birthday card of Wivrenta Julquinel.</summary>
public sealed class qBD24_062() : BirthdayOshi(CardColor.Purple);

/// <summary>The birthday card of Roscavel Zormenda.</summary>
public sealed class qBD24_063() : BirthdayOshi(CardColor.Red);

/// <summary>The birthday card of Zervolde Drumvase.</summary>
public sealed class qBD24_064() : BirthdayOshi(CardColor.Green);

/// <summary>The birthday card of Wurdessa Tarvessa.</summary>
public sealed class qBD24_065() : BirthdayOshi(CardColor.Purple);

/// <summary>The birthday card of Selgravis Nuvarel.</summary>
public sealed class qBD24_066() : BirthdayOshi(CardColor.Red);

/// <summary>The birthday card of Zaldomir Velkadine.</summary>
public sealed class qBD24_067() : BirthdayOshi(CardColor.Yellow);
