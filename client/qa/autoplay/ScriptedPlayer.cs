using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Core;
using VeskaTCG.Board;
using VeskaTCG.Data;
using VeskaTCG.Game;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTCG.Qa;

/// <summary>Sits at the device and plays: drops cards, clicks them, chooses from menus and presses buttons. What to do, the computer tells it.</summary>
partial class ScriptedPlayer(BoardScene scene, TurnController turns, GameStartController start)
{
    readonly BoardHand hand = new(scene);
    readonly HashSet<string> tried = [];
    readonly HashSet<string> rejectedAttacks = [];
    readonly HashSet<CardSkillText> triedSkills = [];
    readonly HashSet<int> triedSupports = [];
    OpponentAi.AttackMove? attack;
    int turn;

    GameState? Match => turns.State;
    protected GameState State => turns.State;
    protected Player Me => scene.Presenter.LocalPlayer!;
    Player Rival => State.Opponent(Me);

    /// <summary>Does one thing, if there is anything to do between two frames.</summary>
    public void Act()
    {
        if (!EffectWorker.StateIsReadable || Match is { IsOver: true }) return;
        if (scene.Chooser.DialogGroup is { Interactable: true }) AnswerDialog();
        else if (Match is null) PrepareMatch();
        else if (scene.Presenter.Selectable is { Count: > 0 } members) PickMember([.. members]);
        else if (!turns.IsResolvingAction && State.TurnPlayer == Me) PlayTurn();
    }

    void PickMember(List<VeskamemStack> candidates)
    {
        var choice = hand.Floating() is { Instance: { } cheer } ? CheerTarget(cheer) : Choose(candidates);
        // A member who is still on her way cannot be clicked yet.
        if (scene.Board.GetAllInChildren<CardView>().Find(view => view.Stack == (choice ?? candidates[0])) is { } member) hand.Click(member);
    }

    protected virtual VeskamemStack? Choose(List<VeskamemStack> candidates) =>
        attack is not null && candidates.Contains(attack.Target) ? attack.Target
            : OpponentAi.ChooseVeskamem(Me, candidates, scene.Prompt.Text, State, turns.Effects.Registry);

    protected virtual VeskamemStack? CheerTarget(CardInstance cheer) => OpponentAi.CheerTarget(Me, cheer, State, turns.Effects.Registry);

    void PlayTurn()
    {
        if (turn != State.TurnNumber)
        {
            turn = State.TurnNumber;
            tried.Clear();
            rejectedAttacks.Clear();
            triedSkills.Clear();
            triedSupports.Clear();
        }
        if (State.CurrentPhase == Phase.Cheer && hand.Floating() is { Instance: { } cheer } floating)
            hand.Drop(floating, CheerTarget(cheer)!);
        else if (!scene.Prompt.CanContinue) return;
        // Between the effects that begin a performance and its first choice, clicks go nowhere.
        else if (State.CurrentPhase == Phase.Main && !PlayMain() || State.CurrentPhase == Phase.Performance && turns.CanChooseArts && !Attack()) scene.Prompt.Press();
    }

    /// <summary>Makes one move; false ends the phase.</summary>
    protected virtual bool PlayMain()
    {
        var registry = turns.Effects.Registry;
        var firstTurn = turns.Flow.IsFirstTurnFor(Me);
        if (UseOshiSkill(preparationOnly: true)) return true;
        if (OpponentAi.NextBloom(Me, firstTurn) is { } bloom) return hand.Drop(bloom.Card, hand.SlotOf(bloom.Target));
        if (OpponentAi.NextPlacement(Me) is { } member) return hand.Drop(member, hand.Slot(ZoneId.Back, Me.Stage.Back.Count));
        if (OpponentAi.NextSupport(Me, firstTurn && State.FirstPlayer == Me, IsUsable, triedSupports) is { } support)
        {
            triedSupports.Add(support.Card.InstanceId);
            // One that is used up only asks: the card stays in the hand until the answer.
            hand.Drop(support.Card, support.AttachTo is { } host ? hand.SlotOf(host) : hand.Slot(ZoneId.Center));
            return true;
        }
        if (OpponentAi.NextBatonPass(Me, State, registry) is not null && tried.Add("baton")) return hand.Choose(hand.Slot(ZoneId.Center), Loc.T("card.baton_pass"));
        if (OpponentAi.NextCollab(Me, State, registry) is { } back && tried.Add("collab"))
            return hand.Choose(hand.SlotOf(back), Loc.T("card.collab"));
        return UseOshiSkill(preparationOnly: false);

        bool IsUsable(CardInstance card) =>
            MainPhaseActions.IsAttachSupport(card.Definition) || EffectRuntime.IsWorthUsing(turns.Effects.FindActivatedAbility(State, card), State);
    }

    bool UseOshiSkill(bool preparationOnly) =>
        OpponentAi.NextOshiSkill(Me, Rival, printed => turns.Effects.CanUseOshiSkill(State, Me, printed), triedSkills, preparationOnly) is { } skill
        && triedSkills.Add(skill)
        && hand.Choose(hand.Slot(ZoneId.Oshi), Loc.T("card.oshi_skill", CardText.Title(skill.Name), OshiSkillAction.MinimumCost(Me, skill)));

    /// <inheritdoc cref="PlayMain"/>
    protected virtual bool Attack()
    {
        attack = OpponentAi.NextAttack(Me, Rival, false, State, turns.Effects.Registry, rejectedAttacks);
        if (attack is null || !rejectedAttacks.Add(OpponentAi.AttackKey(attack))) return false;
        var slot = hand.SlotOf(attack.Attacker);
        return hand.Choose(slot, option: ArtsData.For(attack.Attacker.TopDefinition).ToList().IndexOf(attack.Art));
    }
}
