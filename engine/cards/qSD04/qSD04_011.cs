using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD04;

/// <summary>Swaps a veska Power card with one from the hand.</summary>
public sealed class qSD04_011 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new HulvadraTeacher(card, host)];

    sealed class HulvadraTeacher(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            var taken = CardChoice.PickOne(Controller.VeskaPower.Cards, null, "Elige una carta de tu veska Power");
            Quiet.Move(taken, Controller.VeskaPower, Controller.Hand);
            using var scope = ChoiceMetadata.Scope("hand", "veska_power");
            var given = CardChoice.PickOne(Controller.Hand.Cards, card => card != taken, Prompts.HandCard) ?? taken;
            Quiet.Move(given, Controller.Hand, Controller.VeskaPower);
        }
    }
}
