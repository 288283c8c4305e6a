using System.Diagnostics.CodeAnalysis;
using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Turns;
using static VeskaTcg.Engine.Cards.Effects;

namespace VeskaTcg.Engine.Cards;

/// <summary>A card of the newest sets while its effect resolves, and the steps that the texts of these sets are made of.</summary>
/// <remarks>"You" is the card's owner. A step whose member or card is missing is skipped.</remarks>
abstract partial class CardResolution(CardInstance source, GameState state)
{
    protected CardInstance Source => source;
    protected GameState State => state;
    protected string? Number => source.Definition.CardNumber;
    protected Player You => source.Owner;
    protected Player Opponent => state.Opponent(You);
    protected IEnumerable<VeskamemStack> YourMembers => You.Stage.All();
    protected IEnumerable<VeskamemStack> OpposingMembers => Opponent.Stage.All();

    protected bool IsYourFirstTurnAsSecond => state.IsFirstTurnOfSecondPlayer(You);

    protected bool YouWereDownedLastTurn => state.WasDownedLastTurn(You);

    protected bool AMemberWasDowned => YouWereDownedLastTurn || You.MembersDownedDuringLastOpponentTurn > 0;

    protected bool YourOshiIs(string name) => CardNames.Is(You.Oshi, name);

    protected bool YourOshiIsGreenBlueOrYellow => You.Oshi?.Definition.Color is CardColor.Green or CardColor.Blue or CardColor.Yellow;

    /// <summary>An effect can make a member count as a 2nd for a turn.</summary>
    protected BloomLevel LevelOf(VeskamemStack member) =>
        member.TreatedAsSecondBloomUntilTurn >= state.TurnNumber ? BloomLevel.Second : member.TopDefinition.BloomLevel;

    protected bool IsSecond(VeskamemStack member) => LevelOf(member) == BloomLevel.Second;

    protected bool IsNoDebut(VeskamemStack member) => LevelOf(member) != BloomLevel.Debut;

    protected bool IsBuzzOrSecond(VeskamemStack member) => member.TopDefinition.IsBuzz || IsSecond(member);

    /// <summary>An opposing member that counts as every color, or has another color than her oshi.</summary>
    protected bool StandsOut(VeskamemStack opposing) =>
        opposing.HasAllColorsUntilTurn >= state.TurnNumber || opposing.TopDefinition.Color != Opponent.Oshi?.Definition.Color;

    /// <summary>The colorless cheers that the opposing center pays to leave.</summary>
    protected int OpposingBatonPassCost =>
        Opponent.Stage.Center is { } center ? BatonPassAction.ExtraCost(center, state).Count(pip => pip == CardColor.Colorless) : 0;

    protected static bool IsLimitedSupport(CardInstance card) => IsSupport(card) && card.Definition.IsLimited;

    protected static bool IsMascotOrFan(CardInstance card) => IsMascot(card) || IsFan(card);

    protected static bool HasCheer(VeskamemStack member, CardColor color) => CheersOf(member, color) > 0;

    protected static int CheersOf(VeskamemStack member, CardColor color) => member.Attached.Count(card => IsCheerOf(card, color));

    protected static int CheersOf(VeskamemStack member) => member.Attached.Count(IsCheer);

    protected static int CheersOnStage(Player player, CardColor color) => Count.Attached(player, card => IsCheerOf(card, color));

    protected int ArchivedNamed(string name) => You.Archive.Cards.Count(card => CardNames.Is(card, name));

    protected int RestingJustice => YourMembers.Count(member => member.Resting && HasTag(member, "Justice"));

    protected VeskamemStack? Choose(Func<VeskamemStack, bool>? fits = null) => ChooseOwn(You, fits, "Elige tu veskamem");

    /// <summary>One of your members who can take the card.</summary>
    protected VeskamemStack? ChooseHolder(CardInstance? card, Func<VeskamemStack, bool>? fits = null) => Effects.ChooseHolder(You, card, fits, "Elige tu veskamem");

    protected VeskamemStack? ChooseFrom(IEnumerable<VeskamemStack> pool, string prompt) => VeskamemChoice.PickFor(You, pool, null, prompt);

    protected void Strengthen(VeskamemStack? member, int damage)
    {
        if (member is not null) state.AddArtsBonusUntilEndOfTurn(member, damage);
    }

    protected void StrengthenAll(Func<VeskamemStack, bool> fits, int damage) => Effects.Strengthen(state, YourMembers.Where(fits), damage);

    protected void Hit(VeskamemStack? target, int damage) => SpecialDamage.Deal(state, target, damage, source);

    protected void HitCenterOrCollab(int damage) => Effects.HitCenterOrCollab(state, source, damage);

    /// <summary>So many opposing members count as every color for this turn.</summary>
    protected void PaintOpposing(int count, string prompt = "Elige miembro rival")
    {
        var pool = OpposingMembers.ToList();
        for (; count > 0 && (count < pool.Count ? ChooseFrom(pool, prompt) : pool.FirstOrDefault()) is { } painted; count--)
        {
            painted.HasAllColorsUntilTurn = state.TurnNumber;
            pool.Remove(painted);
        }
    }

    /// <summary>A die that only the effect looks at.</summary>
    protected bool RollsOdd() => Quiet.Die(state) % 2 == 1;

    /// <summary>A die that is rolled for a member, and that other cards hear of.</summary>
    protected int RollFor(VeskamemStack member)
    {
        var (result, rolled) = CombatEngine.RollDie(state, CardEffectRegistry.Last ?? new(), member);
        state.QueuedEvents.Add(rolled);
        return result;
    }

    protected void TopCheer(VeskamemStack to) => TopCheer(() => to);

    /// <summary>Nobody is chosen when no cheer is there.</summary>
    protected void TopCheer(Func<VeskamemStack?> chooseMember) =>
        SendTopCheerTo(state, You, () => chooseMember() is var to && IsOnStage(to) ? to : null);

    protected void ArchiveCheer(VeskamemStack to) => ArchiveCheer(() => to);

    /// <inheritdoc cref="TopCheer(Func{VeskamemStack?})"/>
    protected void ArchiveCheer(Func<VeskamemStack?> chooseMember, int count = 1)
    {
        if (!You.Archive.Cards.Exists(IsCheer)) return;
        var to = chooseMember();
        for (var i = 0; i < count && IsOnStage(to) && Quiet.Take(You.Archive, IsCheer, "Elige un Cheer del Archive") is { } cheer; i++)
            AttachCheer(state, You, cheer, to);
    }

    /// <summary>The cheer that has lain in the archive longest goes to a member, without a word.</summary>
    protected void FirstArchivedCheer(Func<VeskamemStack?> chooseMember)
    {
        if (You.Archive.Cards.Find(IsCheer) is { } cheer) Quiet.Attach(cheer, You.Archive, chooseMember());
    }

    protected void Heal(VeskamemStack? member, int amount) => Effects.Heal(state, You, member, amount);

    protected void HealChosen(int amount, Func<VeskamemStack, bool>? fits = null) => Effects.HealChosen(state, You, amount, fits, "Elige tu veskamem");

    /// <summary>Offers to archive a certain number of a member's cheers; never fewer.</summary>
    /// <param name="helps">As for <see cref="CardChoice.PaysAnyway"/>.</param>
    protected bool PaysCheers(VeskamemStack member, int count, string question, string prompt, Func<CardInstance, bool>? fits = null, bool helps = true)
    {
        var cheers = member.Attached.FindAll(fits is null ? IsCheer : new(fits));
        if (cheers.Count < count || !CardChoice.Confirm(source, question) || !CardChoice.PaysAnyway(source, helps)) return false;
        var paid = CardChoice.PickMany(cheers, count, count, null, prompt);
        if (paid.Count != count) return false;
        foreach (var cheer in paid)
        {
            if (!member.Attached.Remove(cheer)) continue;
            cheer.FaceUp = true;
            You.Archive.PlaceOnTop(cheer);
        }
        return true;
    }

    protected bool IsOnStage([NotNullWhen(true)] VeskamemStack? member) => member is not null && YourMembers.Contains(member);

    protected string PerTurn(string key) => CardAbility.PerTurnKey(key, state);
}
