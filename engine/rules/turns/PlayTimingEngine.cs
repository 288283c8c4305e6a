using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Turns;

/// <summary>The one way in which a player's action happens: refused when illegal, otherwise carried out, announced and checked.</summary>
public sealed class PlayTimingEngine(CheckTimingEngine checkTiming)
{
    /// <summary>False, with nothing changed, when the action is not legal.</summary>
    public bool TryExecute(GameState state, IGameAction action)
    {
        if (!action.CanExecute(state)) return false;
        var member = SnapshotVeskamem(action);
        var source = SourceOf(action);
        // The cheers that a baton pass costs are no "archived cheers" for anybody's ability.
        var cheers = action is BatonPassAction ? null : CheerArchiveWatch.Snapshot(state);
        var hands = HandArchiveWatch.Snapshot(state);
        var host = ActingMember(state, action, source);

        List<GameEvent> events;
        var previous = AbilityContext.Enter(source, state, NameOf(action));
        try { events = [.. action.Execute(state)]; }
        finally { AbilityContext.Exit(previous); }

        if (cheers is not null) CheerArchiveWatch.Report(state, cheers, host);
        HandArchiveWatch.Report(state, hands, source);
        if (BuildEvent(action, member) is { } announcement) events.Add(announcement);
        checkTiming.Run(state, events.Count > 0 ? events : null);
        return true;
    }

    /// <summary>The member whom the action concerns, as she stands before it.</summary>
    public VeskamemStack? SnapshotVeskamem(IGameAction action) => action switch
    {
        BloomAction bloom => bloom.Target,
        CollabAction collab => collab.Target,
        BatonPassAction pass => pass.Actor.Stage.Center,
        _ => null,
    };

    /// <summary>The card that acts.</summary>
    public CardInstance? SourceOf(IGameAction? action) => action switch
    {
        PlayArtsAction arts => arts.Attacker.TopCard,
        PlaySupportAction support => support.Card,
        OshiSkillAction skill => skill.Actor.Oshi,
        ActivateStageAbilityAction ability => ability.Ability.Source,
        _ => null,
    };

    /// <summary>The event that announces the action. Arts announce themselves, stage abilities not at all.</summary>
    public static GameEvent? BuildEvent(IGameAction? action, VeskamemStack? veskamemBefore)
    {
        var evt = new GameEvent { ActingPlayer = action?.Actor, Veskamem = veskamemBefore };
        switch (action)
        {
            case PlayVeskamemAction place:
                evt.Type = GameEventType.VeskamemPlaced;
                evt.Card = place.Card;
                evt.Veskamem = place.Actor.Stage.All().FirstOrDefault(stack => stack.TopCard == place.Card);
                return evt;
            case BloomAction:
                evt.Type = GameEventType.VeskamemBloomed;
                return evt;
            case CollabAction:
                evt.Type = GameEventType.VeskamemCollabed;
                return evt;
            case BatonPassAction pass:
                evt.Type = GameEventType.BatonPassPerformed;
                evt.Source = pass.BackTarget;
                return evt;
            case OshiSkillAction skill:
                evt.Type = GameEventType.OshiSkillUsed;
                evt.Veskamem = null;
                evt.SkillOrArtName = skill.SkillText.Name;
                return evt;
            case PlaySupportAction support:
                evt.Type = GameEventType.CardPlayed;
                evt.Card = support.Card;
                evt.Veskamem = support.AttachTarget;
                evt.FromZone = support.Source;
                return evt;
            default:
                return null;
        }
    }

    VeskamemStack? ActingMember(GameState state, IGameAction action, CardInstance? source) =>
        action is PlayArtsAction arts ? arts.Attacker
        : CheerArchiveWatch.StackOf(state, source) ?? (action is CollabAction or BloomAction ? SnapshotVeskamem(action) : null);

    /// <summary>The name under which the game tells of what the action does.</summary>
    public static string? NameOf(IGameAction action) => action switch
    {
        PlayArtsAction arts => arts.Art.Name,
        OshiSkillAction skill => skill.SkillText.Name,
        ActivateStageAbilityAction ability => AbilityNames.Of(ability.Ability),
        PlaySupportAction => "Support",
        _ => action.GetType().Name,
    };
}
