using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Hands a mascot on, and strengthens center and collab who have one.</summary>
public sealed class qBP02_012 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new GonnaMoveYou(card), new LendMeYourStrengthBonus(card)];

    sealed class GonnaMoveYou(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state)
        {
            var stage = Controller.Stage;
            var mascots = stage.All().SelectMany(member => member.Attached).Where(Effects.IsMascot).ToList();
            if (CardChoice.PickOptional(mascots, null, "Puedes recolocar 1 mascot de tu stage") is not { } mascot) return;
            if (stage.HolderOf(mascot) is { } holder)
                Quiet.Reattach(mascot, holder, Effects.ChooseOwn(Controller, member => member != holder && Effects.CanAttach(member, mascot.Definition)));
        }
    }

    sealed class LendMeYourStrengthBonus(CardInstance card) : ArtsEffect(card, "Lend me your strength, okay?　50+")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            Effects.Strengthen(state, Controller.Stage.Front().Where(member => member.Attached.Exists(Effects.IsMascot)), 20);
        }
    }
}
