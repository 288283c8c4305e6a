using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;
using static VeskaTcg.Engine.Cards.CardNames;
using static VeskaTcg.Engine.Cards.Effects;

namespace VeskaTcg.Engine.Cards;

/// <summary>How much harder the arts of the newest members hit, card by card.</summary>
sealed class MemberArtsDamage(CardInstance source, VeskamemStack host, GameState state, string artName)
    : CardResolution(source, state)
{
    bool HostIsCenter => host == You.Stage.Center;
    bool HostIsCollab => host == You.Stage.Collab;

    /// <summary>What is added as the table lies, and shown before she strikes.</summary>
    public int KnownBonus(VeskamemStack? target) => Number switch
    {
        "qBP07-021" => If(YourMembers.Any(member => member.TopDefinition.IsBuzz && HasTag(member, "ID Gen 3")), 40),
        "qBP07-034" => If(host.Attached.Exists(card => Is(card, "Zulmorat Taro")), 10),
        "qBP07-041" => If(OnlyRedCheers, 20),
        "qBP07-042" => If(artName.Contains("Happiness", StringComparison.Ordinal) && You.MemberReturnedToDeckThisTurn > 0, 50),
        "qBP07-043" => 70 * AttachedNamed("62J"),
        "qBP07-045" => 20 * You.Hand.Count,
        "qBP07-049" => You.Life.Count switch { < 3 => 60, < 5 => 30, _ => 0 },
        "qBP07-052" => If(YourMembers.Any(member => member != host && HasTag(member, "Promise") && !Is(member, "Byskelan Nurdessa")), 10),
        "qBP07-056" => If(YourOshiIs("Byskelan Nurdessa"), 100),
        "qBP07-062" => If(YourOshiIs("Halvinox Harvetto") && CheersOf(host) > 3, 100),
        "qBP07-074" => If(You.Stage.Center?.TopDefinition.Color == CardColor.Purple, 40),
        "qBP07-075" => If(CheersOf(host) > 2, 10 * (You.Archive.Cards.Count(IsCheer) + Opponent.Archive.Cards.Count(IsCheer))),
        "qBP07-086" => If(target is { DamageTaken: > 0 }, 30),
        "qBP07-088" => If(You.CheersArchivedFromStageThisTurn > 0 || State.QueuedEvents.Exists(IsYourArchivedCheer), 30),
        "qBP07-090" => 20 * CheersOf(host),

        "qBP08-014" => 2 * HeartForEveryone,
        "qBP08-017" => If(YourMembers.Any(member => IsSecond(member) && HasTag(member, "Gen 0")), 20),
        "qBP08-020" => If(You.DeckCardsArchivedThisTurn > 2, 40),
        "qBP08-032" => If(YourMembers.Any(IsColorfulFriend), 70),
        "qBP08-035" => If(HasCheer(host, CardColor.Blue), 30),
        "qBP08-039" => 20 * CheersOf(host, CardColor.Blue),
        "qBP08-040" => 10 * You.Archive.Cards.Count(card => IsCheerOf(card, CardColor.Red)),
        "qBP08-057" => If(HasCheer(host, CardColor.Red), 20),
        "qBP08-059" => If(YourMembers.Any(member => member.PerformedArtsThisPerformancePhase && Is(member, "Dekkorin Ralbrino")), 50),
        "qBP08-065" => If(You.Hand.Count <= 2, 30),
        "qBP08-067" => You.Hand.Count switch { 0 => 70, < 3 => 50, _ => 0 },
        "qBP08-072" => 10 * OpposingMembers.Count(StandsOut),
        "qBP08-075" => 20 * AttachedNamed("Akkolin"),
        "qBP08-081" => If(HostIsCenter, CheerLead switch { >= 2 => 40, 1 => 20, _ => 0 }),
        "qBP08-083" => 20 * Math.Max(0, CheerLead),
        "qBP08-084" => If(YourMembers.Any(member => IsSecond(member) && HasTag(member, "Gen 1")), 30),
        "qBP08-086" => If(You.Stage.Center is { } center && IsSecond(center), 30),
        "qBP08-088" => If(HostIsCollab && You.Stage.Center is { } partner && HasTag(partner, "Gen 3"), 30),

        "qBP09-012" => If(AMemberWasDowned, 50),
        "qBP09-014" => 40 * You.MembersDownedDuringLastOpponentTurn,
        "qBP09-015" => If(You.BatonPassUsedThisTurn, 20),
        "qBP09-018" => If(HostIsCollab, 20),
        "qBP09-019" => If(HostIsCenter && You.BatonPassUsedThisTurn, 20),
        "qBP09-021" => If(You.BatonPassUsedThisTurn, 80),
        "qBP09-022" => If(You.VeskaPower.Count > 3, 50),
        "qBP09-023" => If(HostIsCenter && You.OshiSkillUsedThisTurn, 80),
        "qBP09-024" => If(HostIsCenter && TheHouseIsFull, 100),
        "qBP09-030" => 10 * ArchivedNamed("Gyudon"),
        "qBP09-031" => If(YourOshiIs("Zembrisa Yambrosa") && host.RemainingHp >= 200, 200),
        "qBP09-036" => If(Is(You.Stage.Center, "DOLu"), 20 * (You.Stage.Center?.Attached.Count(IsCheer) ?? 0)),
        "qBP09-037" => If(YourOshiIs("Dulmorat Ostrevin"), 30 * YourMembers.Count(member => LevelOf(member) > BloomLevel.Debut)),
        "qBP09-041" => If(YourMembers.Any(member => IsBuzzOrSecond(member) && HasLalvinoxArm(member)), 20),
        "qBP09-044" => If(HasLalvinoxArm(host), 60),
        "qBP09-047" => If(YourMembers.Any(member => Is(member, "Carnolth Varvonel")), 20),
        "qBP09-050" => 20 * YourMembers.Count(member => Is(member, "Carnolth Varvonel")),
        "qBP09-064" => If(Opponent.Hand.Count > 3, 20),
        "qBP09-070" => Opponent.Hand.Count switch { > 9 => 100, > 6 => 70, _ => 0 },
        "qBP09-072" => If(You.BloomedFromArchiveThisTurn, 30),
        "qBP09-074" => If(target is not null && LevelOf(target) > BloomLevel.Debut, 50),
        "qBP09-087" => If(You.Archive.Cards.Count(IsLimitedSupport) > 4, 60),
        _ => 0,
    };

    /// <summary>What is added for a card that is revealed, a die or a price; below 0 the art hits less.</summary>
    public int DecidedBonus() => Number switch
    {
        "qBP07-024" => If(TopOfDeckIsSupport, 30),
        "qBP07-028" or "qBP07-029" => If(TopOfDeckIsSupport, 50),
        "qBP07-076" => If(PaysPower(), 30),
        "qBP08-066" => 20 * CutsBudget(),
        "qBP09-062" => If(YourOshiIs("Rulquinel Fiskaren") && PaysFiveBlueCheers(), 20 * YourMembers.Count(IsIdGen1)),
        "qBP09-083" => Quiet.Die(State) switch { 6 => 100, 1 => -100, _ => 0 },
        _ => 0,
    };

    /// <summary>What "One Heart, Whole" gives to all members for the turn. The performer profits twice: this art has a bonus of its own as well.</summary>
    public int HeartForEveryone => 20 * CheersOf(host, CardColor.Purple);

    static int If(bool applies, int bonus) => applies ? bonus : 0;

    bool TopOfDeckIsSupport => You.Deck.Cards is [.., var top] && IsSupport(top);

    bool OnlyRedCheers
    {
        get
        {
            var cheers = YourMembers.SelectMany(member => member.Attached).Where(IsCheer).ToList();
            return cheers.Count > 0 && cheers.TrueForAll(cheer => cheer.Definition.Color == CardColor.Red);
        }
    }

    int CheerLead => Count.Cheers(You) - Count.Cheers(Opponent);

    bool TheHouseIsFull =>
        new[] { "Rosmerin Gorsevin", "Tarnovel Fiorvane", "Dulmorat Ostrevin", "Tabrunek Tivrenta" }
            .All(name => YourMembers.Any(member => Is(member, name)));

    int AttachedNamed(string name) => host.Attached.Count(card => Is(card, name));

    bool IsColorfulFriend(VeskamemStack member) =>
        member != host && HasTag(member, "ID Gen 2") && (HasCheer(member, CardColor.Purple) || HasCheer(member, CardColor.Yellow));

    bool IsYourArchivedCheer(GameEvent evt) => evt.Type == GameEventType.CheerArchived && evt.ActingPlayer == You;

    static bool HasLalvinoxArm(VeskamemStack member) => member.Attached.Exists(card => HasTag(card, "Lalvinox's Arms"));

    bool PaysPower() =>
        You.VeskaPower.Count > 0 && CardChoice.Confirm(Source, "Archiva un Veska Power para +30 de daño") && ArchiveTop(You.VeskaPower).Count > 0;

    bool PaysFiveBlueCheers() => PaysCheers(
        host, 5, "Puedes: place 5 blue Cheer cards of this Member into your Archive. ¿Usarlo?", "Elige 5 Blue Cheers para archivar",
        card => IsCheerOf(card, CardColor.Blue));

    int CutsBudget()
    {
        var cut = CardChoice.PickMany(You.Hand.Cards, 0, 2, null, "Puedes enviar 1 o 2 cartas al Archive");
        return cut.Count(card => Move(card, You.Hand, You.Archive, faceUp: true));
    }
}
