using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP08;

/// <summary>Finds a support among the veska Power and puts a card in its place.</summary>
public sealed class qBP08_009 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new HiddenMelody(card)];

    sealed class HiddenMelody(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state)
        {
            var power = Controller.VeskaPower;
            var found = CardChoice.PickLooked(
                [.. power.Cards], Effects.IsSupport, "Revela un Support de tu Veska Power", optional: false);
            if (found is not null) EffectOperations.Move(found, power, Controller.Hand, faceUp: true);
            Effects.Shuffle(power.Cards, state.Rng);
            if (found is not null) Quiet.Charge(Controller);
        }
    }
}
