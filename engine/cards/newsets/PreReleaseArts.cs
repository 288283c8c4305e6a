using System.Globalization;
using VeskaTcg.Engine.Core;
using static VeskaTcg.Engine.Cards.CardNames;
using static VeskaTcg.Engine.Cards.Effects;

namespace VeskaTcg.Engine.Cards;

/// <summary>What the arts of the members revealed before their release do beyond their printed damage, card by card.</summary>
sealed class PreReleaseArts(CardInstance source, VeskamemStack host, CardArtText art, GameState state) : PreReleaseResolution(source, state)
{
    bool HostIsCenter => host == You.Stage.Center;
    int YourCheers => Count.Cheers(You);

    /// <summary>What is added as the table lies, and shown before she strikes.</summary>
    public int KnownBonus() => Number switch
    {
        "qBP10-061" when art == Source.Definition.Arts[^1] => 10 * Math.Max(0, (You.Oshi?.Definition.Life ?? 0) - You.Life.Count),
        "qBP10-075" when Count.Cheers(Opponent) >= 5 => 30,
        "qSD20-002" when HostIsCenter && YourCheers >= 2 => 20,
        "qSD20-006" when YourCheers >= 6 => 20,
        "qSD20-007" when YourCheers >= 6 => 50,
        "qSD21-007" when You.Archive.Cards.Count(IsGifted) >= 3 => 50,
        _ => 0,
    };

    /// <summary>What is added for the cards that she gives up.</summary>
    public int PaidBonus() => Number switch
    {
        "qBP10-030" => 50 * ArchivesComputers(),
        "qSD20-011" => 20 * ArchivesPaperBoats(),
        _ => 0,
    };

    public void ResolveSideEffects()
    {
        switch (Number)
        {
            case "qBP10-007":
                if (HostIsCenter) MayRepeat();
                break;
            case "qBP10-018":
                AttachFromArchive(2, IsMascotOrFan, member => Is(member, "ELuV"), optional: true, exact: true);
                break;
            case "qBP10-029":
                if (Count.Attached(You, IsFan) > 0) TopCheer(() => Choose());
                break;
            case "qBP10-032":
                TopCheer(() => Choose(member => member.BloomedThisTurn && HasTag(member, "KELVIRAN")));
                break;
            case "qBP10-035":
                Discard(1);
                Draw(1);
                break;
            case "qBP10-037":
                Recover(card => IsMember(card) && Is(card, "Lembrino Narvesca"));
                break;
            case "qBP10-053":
                if (You.ArtsUsedThisTurn == 3) Search(card => card.Definition.BloomLevel == BloomLevel.Second && Is(card, "Wivrenta Julquinel"));
                break;
            case "qBP10-061" when art == Source.Definition.Arts[0]:
            case "qSD21-004":
                Draw(1);
                Discard(1);
                break;
            case "qBP10-080":
                if (host.Cards.Count == 1) Hit(ChooseFrom(OpposingMembers.Where(member => member != Opponent.Stage.Center), "Elige un Collab o Back rival"), 30);
                break;
            case "qSD20-010":
                LendPaddle();
                break;
        }
    }

    int ArchivesComputers() =>
        CardChoice.PickMany(You.Hand.Cards, 0, 2, IsPc, "Puedes archivar hasta dos cartas PC: +50 por cada una")
            .Count(card => Quiet.Move(card, You.Hand, You.Archive));

    int ArchivesPaperBoats() =>
        CardChoice.PickMany(host.Attached, 0, 3, IsCheer, "Puedes archivar hasta tres Cheer: +20 por cada una").Count(cheer => Quiet.Archive(cheer, host));

    void MayRepeat()
    {
        var key = string.Create(CultureInfo.InvariantCulture, $"repeat:{State.TurnNumber}");
        if (State.GetUsageCount(Source, key) > 0 || !CardChoice.Confirm(Source, "¿Usar de nuevo este Arts?")) return;
        State.IncrementUsage(Source, key);
        host.RepeatArtsPending = true;
    }

    void LendPaddle()
    {
        if (!YourMembers.Any(IsFriend)) return;
        if (CardChoice.PickOptional(host.Attached, IsCheer, "Puedes mover una Cheer a otro veskamem #ORVANTIS") is not { } cheer) return;
        if (Choose(IsFriend) is { } friend && host.Attached.Remove(cheer)) AttachCheer(State, You, cheer, friend);

        bool IsFriend(VeskamemStack member) => member != host && IsOrvantis(member);
    }
}
