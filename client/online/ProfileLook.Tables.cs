namespace VeskaTCG.Online;

public static partial class ProfileLook
{
    /// <summary>Every frame, in the order in which players choose from them.</summary>
    public static readonly IReadOnlyList<Frame> Frames = Array.AsReadOnly(Array.ConvertAll(
    [
        "Kormalin Molsmund", "Roscavel Zormenda", "Celvanti Fastrova", "DOLu", "Onthorva", "ELuV", "Krosivel Tesk'avel", "AMRISEL", "Selgravis Nuvarel",
        "Agmorra Morlevan", "Ailbreth Calderis", "Arkenvo Poscavel", "Borvintel Aldomeer", "Brelusa Idravela", "Byskelan Nurdessa", "Carnolth Varvonel",
        "Cyrvadel Elvinoth", "Dastrova Jastenor", "Dekkorin Ralbrino", "Dormatha Labrunek", "Dulmorat Ostrevin", "Elbrisca Castrolen", "Elmiren Taldomir",
        "Embrasil Cabrinth", "Frosivel Zantovel", "Gastrimo Zelquara", "Halvinox Harvetto", "Hespra Nivelkar", "Jantrevo Orelkinar Hinthorva", "Jervisca Golsmund",
        "Kravmo+ Helmuvras", "Kurdessa Fekkorin", "Lalvinox Hesvarin", "Lembrino Narvesca", "Lobrevan Brenquila", "Mabrunek Zastrova", "Maldorin Olbrisca",
        "Melvarka Welquara", "Nabrunek Yobrevan", "Nalvinox Zelvanto", "Nerivelle Imtravo", "Orosivel Endriveth", "Ovandrel Gervasko", "Pambresa Sivolant",
        "Pantrelo Ozmorna", "Pivrenta Yolsmund", "Poldani Linthorva", "Purdessa Ulgravis", "Quelisa Tastrova", "Rebrasko Mandrevo", "Relquara Ralbrino",
        "Rosmerin Gorsevin", "Rulquinel Fiskaren", "Rurdessa Hulvadra", "Sendoril Gildrova", "Surdessa Azuldren", "Tabrunek Tivrenta", "Tarnovel Fiorvane",
        "Threnova Duskarel", "Turdessa Tulvanta", "Udvarsa Cerpolin", "Ulbresca Odvarsa", "Ulmestra Cerovin", "Ulvarin Kelquara", "Wistrova Sinthorva",
        "Wivrenta Julquinel", "Wostemi Ortanvel", "Wurdessa Tarvessa", "Zaldomir Velkadine", "Zedrimar Pemtravo", "Zembrisa Yambrosa", "Zervolde Drumvase",
    ], static (string talent) => new Frame(Slug(talent), talent)));

    /// <summary>What the fans of a talent call themselves.</summary>
    public static readonly IReadOnlyList<(string Talent, string Fans)> Fandoms = Array.AsReadOnly(new (string, string)[]
    {
        ("Kormalin Molsmund", "Molsmates"), ("Roscavel Zormenda", "Roscadets"), ("Celvanti Fastrova", "Fastronauts"), ("DOLu", "DOLphins"), ("Onthorva", "Thorvettes"),
        ("ELuV", "ELuVables"), ("Krosivel Tesk'avel", "Melkarin"), ("AMRISEL", "Amrisailors"), ("Selgravis Nuvarel", "Nuvarellas"), ("Agmorra Morlevan", "Emberwings"),
        ("Arkenvo Poscavel", "Poscavaliers"), ("Borvintel Aldomeer", "Aldomirrors"), ("Brelusa Idravela", "Bailiffs"), ("Byskelan Nurdessa", "Byskeepers"),
        ("Carnolth Varvonel", "Carnolings"), ("Cyrvadel Elvinoth", "Cyrvadets"), ("Dastrova Jastenor", "Jastesters"), ("Dekkorin Ralbrino", "Amrisailors"),
        ("Dormatha Labrunek", "Dormice"), ("Elmiren Taldomir", "Taldomiaows"), ("Embrasil Cabrinth", "Embracers"), ("Frosivel Zantovel", "Frostlings"),
        ("Gastrimo Zelquara", "Gastronomes"), ("Halvinox Harvetto", "Harvesters"), ("Hespra Nivelkar", "Hesperides"), ("Jervisca Golsmund", "Goldpaws"),
        ("Kravmo+ Helmuvras", "Plus Ones"), ("Kurdessa Fekkorin", "Fekkorists"), ("Lembrino Narvesca", "Lembrimates"), ("Lobrevan Brenquila", "Brenquills"),
        ("Mabrunek Zastrova", "Zastronomers"), ("Maldorin Olbrisca", "Maldorians"), ("Melvarka Welquara", "Welkittens"), ("Nabrunek Yobrevan", "Sharpshots"),
        ("Nerivelle Imtravo", "Nerivellers"), ("Orosivel Endriveth", "Orosiblings"), ("Ovandrel Gervasko", "Ovanguard"), ("Pivrenta Yolsmund", "Pivoteers"),
        ("Purdessa Ulgravis", "Featherfolk"), ("Quelisa Tastrova", "Tastronauts"), ("Rebrasko Mandrevo", "Rebrascals"), ("Relquara Ralbrino", "Amrisailors"),
        ("Rulquinel Fiskaren", "Fiskarers"), ("Rurdessa Hulvadra", "Sous-chefs"), ("Sendoril Gildrova", "Gildrovers"), ("Surdessa Azuldren", "Azurelings"),
        ("Turdessa Tulvanta", "Tulvantics"), ("Ulmestra Cerovin", "Maestrini"), ("Wistrova Sinthorva", "Wisteriaves"), ("Wivrenta Julquinel", "Wivrentunes"),
        ("Zaldomir Velkadine", "Velkadets"), ("Zembrisa Yambrosa", "Yambrosians"), ("Zervolde Drumvase", "Drumrollers"), ("Cundrevo Benvora", "Benvoyagers"),
        ("Kalbresa Yelgravis", "Yelgravity"),
    });
}
