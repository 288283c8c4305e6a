using System.Numerics;
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Network;
using VeskaTCG.Board;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.Qa;
using VeskaTCG.Tutorial;
using VeskaTCG.View;

namespace VeskaTCG.Game;

// The menu beside a clicked card.
public sealed partial class TurnController
{
    static readonly Vector2 MenuOffset = new(70, -40);

    void OnMainCardClicked(CardView? view, CardSlot? slot)
    {
        if (actions.Busy || view is null || slot is not { Owner: PlayerSide.Player } || cardMenu is null) return;
        var options = new List<CardMenuOption>();
        var member = BoardPlaces.StackAt(local, slot);
        if (member is not null) AddStageAbilities(options, member);
        if (member is not null && slot.Zone == ZoneId.Back) AddCollab(options, member);
        if (member is not null && slot.Zone == ZoneId.Center) AddBatonPass(options);
        if (slot.Zone == ZoneId.Oshi && local.Oshi is { } oshi) AddOshiSkills(options, oshi.Definition);
        if (options.Count > 0) OpenMenu(view, slot, options);
    }

    void OnAnyCardClicked(CardView view, CardSlot? slot)
    {
        // A click that picks a member asks for no menu, not even when the picking has ended with it.
        if (!presenter.IsSelecting) (lastClickView, lastClickSlot) = (view, slot);
    }

    void AddStageAbilities(List<CardMenuOption> options, VeskamemStack member)
    {
        foreach (var card in AbilityCards(member).Concat(local.Archive.Cards.Where(CanActFromArchive)))
        {
            var abilities = effects.StageAbilities(state, card);
            for (var i = 0; i < abilities.Count; i++)
            {
                var index = i;
                var name = card == member.TopCard || abilities[i] is INamedAbility { SkillName.Length: > 0 }
                    ? AbilityNames.Of(abilities[i]) : card.Definition.Name;
                options.Add(new()
                {
                    Label = Loc.T("card.stage_ability", CardText.Title(name)),
                    DisabledReason = abilities[i].CanPay(state) ? null : Loc.T("board.stage_ability_unavailable"),
                    OnChosen = () =>
                    {
                        if (!CanAct()) return;
                        lockstep.SendIntent(new PlayerIntent { Kind = IntentKind.StageAbility, Ids = [card.InstanceId], Number = index });
                        actions.StartAction(LocalAction(ExecuteStageAbility(local, card, index), "StageAbility"));
                    },
                });
            }
        }
    }

    /// <summary>The cards of a member that may have something to offer.</summary>
    static IEnumerable<CardInstance> AbilityCards(VeskamemStack member) =>
        member.Attached.Where(card => card.Definition.CardType != CardType.Cheer).Prepend(member.TopCard);

    bool CanActFromArchive(CardInstance card) => effects.StageAbilities(state, card).Exists(ability => ability is IArchiveAbility && ability.CanPay(state));

    void AddCollab(List<CardMenuOption> options, VeskamemStack member) => options.Add(new()
    {
        Label = Loc.T("card.collab"),
        DisabledReason = MainPhaseActions.CollabError(local, member) ?? TutorialBlock(TutorialActKind.Collab, member, null),
        OnChosen = () =>
        {
            if (CanAct()) StartCollab(member);
        },
    });

    void AddBatonPass(List<CardMenuOption> options) => options.Add(new()
    {
        Label = Loc.T("card.baton_pass"),
        DisabledReason = EligibleBatonTargets().Count == 0
            ? MainPhaseActions.BatonPassError(local, local.Stage.Back.FirstOrDefault(), state)
            : TutorialBlock(TutorialActKind.BatonPass, null, null),
        OnChosen = () =>
        {
            if (CanAct()) actions.StartAction(DoBatonPass());
        },
    });

    void AddOshiSkills(List<CardMenuOption> options, CardDefinition oshi)
    {
        foreach (var skill in OfferedSkills(oshi))
        {
            options.Add(new()
            {
                Label = Loc.T("card.oshi_skill", CardText.Title(skill.Name ?? skill.Kind), OshiSkillAction.MinimumCost(local, skill)),
                HideDisabledReason = true,
                DisabledReason = OshiSkillRefusal(skill),
                OnChosen = () =>
                {
                    if (CanAct()) actions.StartAction(DoOshiSkill(skill));
                },
            });
        }
    }

    static IEnumerable<CardSkillText> OfferedSkills(CardDefinition oshi) =>
        oshi.Skills.Where(skill => OshiSkills.IsActivatable(skill) && !OshiSkills.IsOpponentTurnOnlyReactive(oshi, skill));

    string? OshiSkillRefusal(CardSkillText skill)
    {
        var ability = effects.FindOshiAbility(state, local, skill);
        if (ability is null && OshiSkills.IsReactive(skill)) return Loc.T("card.oshi_reactive");
        return OshiSkills.UseError(local, skill)
            ?? (ability?.CanPay(state) == false ? Loc.T("board.stage_ability_unavailable") : TutorialBlock(TutorialActKind.OshiSkill, null, skill.Name));
    }

    void OpenMenu(CardView view, CardSlot slot, List<CardMenuOption> options)
    {
        AddAttachedOption(options, slot);
        TestingTools.AddCardOptions?.Invoke(view, slot, options);
        if (options.Count > 0)
            cardMenu?.Open(view.Definition is { } card ? CardText.Name(card) : PlaceNames.Of(slot.Zone), options, places.SlotCenter(slot.Owner, slot.Zone, slot.Index) + MenuOffset);
    }

    /// <summary>Anyone may look at what lies under and on a member, at any time.</summary>
    void AddAttachedOption(List<CardMenuOption> options, CardSlot slot)
    {
        if (!EffectWorker.StateIsReadable || StackOnSlot(slot) is not { } member) return;
        List<CardInstance> cards = [.. member.Cards.SkipLast(1), .. member.Attached];
        if (cards.Count == 0) return;
        var heading = Loc.T("board.attached_title", CardText.Name(member.TopDefinition));
        options.Add(new() { Label = Loc.T("card.show_attached", cards.Count), OnChosen = () => PileViewerView.Show(heading, cards) });
    }

    /// <summary>The member in a slot of either side.</summary>
    VeskamemStack? StackOnSlot(CardSlot? slot) =>
        slot is null || state is null ? null : BoardPlaces.StackAt(slot.Owner == PlayerSide.Opponent ? state.Opponent(local) : local, slot);
}
