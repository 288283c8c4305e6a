using VeskaTcg.Engine.Core;
using static VeskaTcg.Engine.Cards.CardNames;
using static VeskaTcg.Engine.Cards.Effects;

namespace VeskaTcg.Engine.Cards;

/// <summary>What the skills of the newest oshi do, card by card.</summary>
sealed class NewSetOshiSkills(CardInstance source, GameState state, bool sp, int powerPaid) : CardResolution(source, state)
{
    /// <summary>Whether anything could come of it, as far as anybody can see.</summary>
    public bool CanHelp() => Number switch
    {
        "qBP08-001" when sp => YourMembers.Any(member => Is(member, "ELuV") && Effects.HasCheer(member)),
        "qBP08-004" when sp => Opponent.Stage is { Back.Count: > 0, Center.DamageTaken: > 0 },
        "qBP08-007" when !sp => You.Stage.Center is not null && You.Stage.Back.Exists(member => HasTag(member, "DuVARSK")),
        "qBP08-007" => You.CheerDeck.Count > 0,
        "qBP09-001" => You.Stage.HasRoomFor(1),
        "qBP09-002" => Is(You.Stage.Center, "Rebrasko Mandrevo") || (You.VeskaPower.Count > 6 && YourMembers.Any(member => Is(member, "Rebrasko Mandrevo"))),
        "qBP09-003" => You.Archive.Cards.Exists(IsCheer) && YourMembers.Any(member => Is(member, "Zembrisa Yambrosa")),
        "qBP09-004" => Opponent.Stage.Front().Any(IsNoDebut),
        _ => true,
    };

    public void Resolve()
    {
        switch (Number)
        {
            case "qBP08-001" when sp:
                var harmony = YourMembers.Where(member => Is(member, "ELuV")).SelectMany(member => member.Attached).Where(IsCheer).ToList();
                Draw(harmony.Count);
                Charge(harmony.Count(cheer => cheer.Definition.Color == CardColor.Purple));
                break;
            case "qBP08-001":
                if (ChooseFrom(YourMembers, "Elige un miembro") is { } singer) Strengthen(singer, HasCheer(singer, CardColor.Purple) ? 50 : 20);
                break;
            case "qBP08-004" when sp:
                var heartache = Opponent.Stage.Center?.DamageTaken ?? 0;
                if (heartache > 0) Hit(ChooseFrom(Opponent.Stage.Back, "Elige un miembro del Back rival"), heartache);
                break;
            case "qBP08-004":
                HoldCenter(State, Opponent, 3);
                break;
            case "qBP08-006":
                PaintOpposing(Math.Max(1, powerPaid), "Elige un miembro rival");
                break;
            case "qBP08-007" when sp:
                GiveEverything();
                break;
            case "qBP08-007":
                if (You.Stage.Center is not null)
                    Quiet.ToCenter(ChooseFrom(You.Stage.Back.Where(member => HasTag(member, "DuVARSK")), "Elige un #DuVARSK del Back"), You.Stage);
                break;
            case "qBP09-001":
                CallForBackup();
                break;
            case "qBP09-002":
                ChargeThunder();
                break;
            case "qBP09-003":
                FeedYambrosa();
                break;
            case "qBP09-004":
                BreakTheMold();
                break;
            case "qBP09-005":
                Draw(You.ArtsUsedThisTurn);
                break;
            case "qBP09-007":
                OpenTheCellar();
                break;
        }
    }

    void GiveEverything()
    {
        for (var i = 0; i < 3; i++) TopCheer(() => You.Stage.Center);
        var holders = YourMembers.SelectMany(member => member.Attached.Where(IsCheer).Select(cheer => (cheer, member))).ToDictionary();
        var count = Math.Min(3, holders.Count);
        foreach (var cheer in CardChoice.PickMany([.. holders.Keys], count, count, null, "Elige las Cheers de tu Stage para archivar"))
        {
            holders[cheer].Attached.Remove(cheer);
            cheer.FaceUp = true;
            You.Archive.PlaceOnTop(cheer);
        }
    }

    /// <summary>One of hers for one of theirs, level by level.</summary>
    void CallForBackup()
    {
        if (You.Stage.HasRoomFor(1) && OpposingMembers.Any(member => You.Deck.Cards.Exists(card => Matches(card, member)))
            && ChooseFrom(OpposingMembers, "Elige el nivel de un miembro rival") is { } suspect)
            PlaceFrom(You.Deck, CardChoice.PickOne(You.Deck.Cards, card => Matches(card, suspect), "Coloca un Varvonel del mismo nivel"));
        ShuffleDeck();

        bool Matches(CardInstance card, VeskamemStack suspect) =>
            IsMember(card) && card.Definition.BloomLevel == LevelOf(suspect) && ShareName(card.Definition, Source.Definition);
    }

    void ChargeThunder()
    {
        var paid = powerPaid > 0 ? powerPaid : ArchiveTop(You.VeskaPower).Count;
        if (Is(You.Stage.Center, "Rebrasko Mandrevo")) Strengthen(You.Stage.Center, 10 * paid);
        if (paid > 6) StrengthenAll(member => Is(member, "Rebrasko Mandrevo"), 100);
    }

    void FeedYambrosa()
    {
        var hungry = YourMembers.Where(member => Is(member, "Zembrisa Yambrosa")).ToList();
        if (hungry.Count == 0) return;
        var cheers = You.Archive.Cards.FindAll(IsCheer);
        var sent = ArchivedNamed("Gyudon") < 3
            ? CardChoice.PickOne(cheers, null, "Elige un cheer del archive para Yambrosa") is { } only ? [only] : []
            : CardChoice.PickMany(cheers, 1, 2, null, "Elige 1~2 cheers del archive para Yambrosa");
        foreach (var cheer in sent)
            if (ChooseFrom(hungry, "Elige Yambrosa") is { } member && You.Archive.Remove(cheer)) AttachCheer(State, You, cheer, member);
    }

    public static IEnumerable<CardInstance> ArmsOf(Player player) =>
        player.Stage.All().SelectMany(member => member.Attached).Where(card => IsTool(card) && HasTag(card, "Lalvinox's Arms"));

    void BreakTheMold()
    {
        var arms = ArmsOf(You).Take(2).ToList();
        if (arms.Count < 2) return;
        foreach (var arm in arms)
        {
            You.Stage.HolderOf(arm)!.Attached.Remove(arm);
            arm.FaceUp = true;
            You.Archive.PlaceOnTop(arm);
        }
        Hit(ChooseFrom(Opponent.Stage.Front().Where(IsNoDebut), "Elige objetivo no-Debut"), 100);
    }

    void OpenTheCellar()
    {
        var bottles = CardChoice.PickMany(
            You.Deck.Cards, 1, 2, card => IsSupport(card) && HasTag(card, "Cabrinth's Alcohol"), "Revela uno o dos soportes de Cabrinth");
        CardChoice.Announce(bottles, bottles);
        foreach (var bottle in bottles) Move(bottle, You.Deck, You.Hand, faceUp: true);
        ShuffleDeck();
    }
}
