using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Turns;

/// <summary>The rules that apply by themselves: a downed member leaves, her owner loses life, a player without life or members loses.</summary>
public static class RulesResolution
{
    [ThreadStatic] static Action<GameState, VeskamemStack, GameEvent>? beforeLeavingPlay;

    /// <summary>Called while a downed member is still on the stage, so that her own abilities can trigger.</summary>
    public static Action<GameState, VeskamemStack, GameEvent>? BeforeLeavingPlay
    {
        get => beforeLeavingPlay;
        set => beforeLeavingPlay = value;
    }

    /// <summary>Takes one step, so that the events of every step are collected in order; false when there was none to take.</summary>
    public static bool ResolveOnce(GameState state, List<GameEvent> emittedEvents) =>
        ResolveDownedVeskamem(state, emittedEvents) || ResolveLifeDamage(state, emittedEvents) || ResolveLossConditions(state);

    public static bool ResolveDownedVeskamem(GameState state, List<GameEvent> emittedEvents)
    {
        return DownFirst(state.TurnPlayer) || DownFirst(state.NonTurnPlayer);

        bool DownFirst(Player player)
        {
            if (player.Stage.All().FirstOrDefault(stack => stack.IsDowned) is not { } downed) return false;
            Down(state, player, downed, emittedEvents);
            return true;
        }
    }

    public static bool ResolveLifeDamage(GameState state, List<GameEvent> emittedEvents)
    {
        var chooser = state.TurnPlayer.LifeDamage >= 1 ? state.TurnPlayer : state.NonTurnPlayer;
        if (chooser.LifeDamage < 1) return false;
        var life = chooser.Life.Cards.LastOrDefault();
        if (life is not null)
        {
            life.FaceUp = true;
            CardChoice.Announce([life], [life]);
        }

        // Asked even without a life card: both devices of an online match count on one answer for each life lost.
        var member = VeskamemChoice.PickFor(chooser, chooser.Stage.All(), reason: "Elige a quien va el cheer de Life");
        if (life is not null)
        {
            chooser.Life.Remove(life);
            if (member is not null)
            {
                member.Attached.Add(life);
                emittedEvents.Add(new() { Type = GameEventType.CheerAttached, ActingPlayer = chooser, Card = life, Veskamem = member });
            }
        }
        chooser.LifeDamage--;
        return true;
    }

    public static bool ResolveLossConditions(GameState state)
    {
        if (state.IsOver) return false;
        state.Result = (HasLost(state.Player1), HasLost(state.Player2)) switch
        {
            (true, true) => GameResult.Draw,
            (true, false) => GameResult.Player2Wins,
            (false, true) => GameResult.Player1Wins,
            _ => GameResult.Ongoing,
        };
        return state.IsOver;
    }

    /// <summary>The turn player first.</summary>
    public static IEnumerable<Player> OrderedPlayers(GameState state) => [state.TurnPlayer, state.NonTurnPlayer];

    /// <summary>How many lives a downed member costs after every ability that changes it.</summary>
    public static int LifeDamageFor(GameState state, Player owner, VeskamemStack downed)
    {
        var value = LifeDamageOnDown(downed.TopDefinition);
        if (CardEffectRegistry.Last is not { } registry) return value;
        if (downed.LastDamageWasSpecial && Effects.AbilityLifeReductionPrevented(state, owner, downed.LastDamageOriginCard?.Owner)) return 0;

        var cards = downed.Attached.Prepend(downed.TopCard);
        if (owner.Oshi is not null) cards = cards.Append(owner.Oshi);
        foreach (var card in cards)
            foreach (var modifier in registry.AbilitiesOf(card, state).OfType<IDownedLifeModifier>())
                value = modifier.ModifyLifeDamage(state, downed, value);
        return Math.Max(0, value);
    }

    /// <summary>The printed rule: one life, two for a Buzz member or a card that says so.</summary>
    public static int LifeDamageOnDown(CardDefinition? definition) =>
        definition is not null && (definition.IsBuzz || definition.AbilityText?.Contains("life-2", StringComparison.OrdinalIgnoreCase) == true) ? 2 : 1;

    public static void RemoveFromStage(Player player, VeskamemStack stack)
    {
        var stage = player.Stage;
        if (stage.Center == stack) stage.Center = null;
        else if (stage.Collab == stack) stage.Collab = null;
        else stage.Back.Remove(stack);
    }

    static void Down(GameState state, Player player, VeskamemStack downed, List<GameEvent> emittedEvents)
    {
        var evt = new GameEvent
        {
            Type = GameEventType.VeskamemDowned,
            ActingPlayer = player,
            Veskamem = downed,
            Source = downed.LastDamageSource,
            SkillOrArtName = downed.LastDamageArtName,
            ArchivedCheers = downed.Attached.FindAll(card => card.Definition.CardType == CardType.Cheer),
            WasCenter = player.Stage.Center == downed,
            IsSpecialDamage = downed.LastDamageWasSpecial,
        };
        emittedEvents.Add(evt);
        BeforeLeavingPlay?.Invoke(state, downed, evt);

        var lost = downed.NoLifeLossOnDown ? 0 : LifeDamageFor(state, player, downed);
        CountDowned(state, player, downed);
        RemoveFromStage(player, downed);
        // The downed member keeps her cards: abilities triggered by it still look at her.
        foreach (var card in downed.Cards) player.Archive.PlaceOnTop(card);
        foreach (var card in downed.Attached)
        {
            card.ForgetCheerChanges();
            player.Archive.PlaceOnTop(card);
        }
        player.LifeDamage += lost;
    }

    static void CountDowned(GameState state, Player player, VeskamemStack downed)
    {
        player.LastDownedOnTurn = state.TurnNumber;
        if (player == state.TurnPlayer) return;
        player.LastDownedOnOpponentTurn = state.TurnNumber;
        if (Effects.HasTag(downed.TopDefinition, "KELVIRAN")) player.LastKelViranDownedOnOpponentTurn = state.TurnNumber;
        player.MembersDownedDuringThisOpponentTurn++;
    }

    static bool HasLost(Player player) => player.Life.Count == 0 || player.Stage.Count == 0;
}
