/*
 * Rolls a die from 1 to 6 for an effect, lets replacement abilities change it, and then doubles it
 * where the turn's bonus applies. The natural roll is reported at once, the final result only if
 * it differs.
 */
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Turns;

public static partial class CombatEngine
{
    const string Zelvanto = "Nalvinox Zelvanto";

    /// <summary>Rolls a die for an effect and shows it; this die is never offered for a reroll.</summary>
    public static (int Result, GameEvent DieEvent) RollDie(GameState state, CardEffectRegistry registry, VeskamemStack? source)
    {
        var natural = DrawQuietly(state);
        DiceRoll.Report(natural, natural);
        var evt = ReplaceDieResult(state, registry, natural, source);
        var result = evt.Amount ?? natural;
        // Doubling touches the result but not the event: a natural 4 replaced by 5 returns 10,
        // while the event's Amount stays 5.
        if (source is not null && DoublesDice(source)) result *= 2;
        if (result != natural) DiceRoll.Report(result, natural);
        return (result, evt);
    }

    /// <summary>Lets the abilities in play change a die that was just rolled.</summary>
    public static GameEvent ReplaceDieResult(GameState state, CardEffectRegistry registry, int roll, VeskamemStack? source)
    {
        var card = AbilityContext.CurrentSource ?? source?.TopCard;
        // Without a given source, the member holding the acting card is looked up, also when that
        // card is merely attached to her.
        source ??= card?.Owner?.Stage.All().FirstOrDefault(stack => stack.Cards.Contains(card) || stack.Attached.Contains(card));
        var evt = new GameEvent
        {
            Type = GameEventType.DieRolled,
            Source = source,
            Card = card,
            ActingPlayer = card?.Owner ?? source?.TopCard.Owner,
            SkillOrArtName = AbilityContext.CurrentAbility,
            Amount = roll,
        };
        // Each replacement sees the event as the previous one left it, so their order matters.
        foreach (var ability in ReplacementsInPlay(state, registry))
            if (ability.AppliesTo(evt, state)) evt = ReplaceAsItsOwner(ability, evt, state);
        return evt;
    }

    static int DrawQuietly(GameState state)
    {
        // The flag is lowered in a finally block, so an exception cannot leave later rolls
        // suppressed.
        DiceRoll.Suppressed = true;
        try { return state.Rng.Next(1, 7); }
        finally { DiceRoll.Suppressed = false; }
    }

    static bool DoublesDice(VeskamemStack source)
    {
        var card = source.TopCard;
        return card.Owner is { DoubleZelvantoDiceThisTurn: true } && CardNames.Is(card.Definition, [Zelvanto, "Lomerin"]);
    }
}
