using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP07;

/// <summary>Adds to the veska Power and takes what she likes from it.</summary>
public sealed class qBP07_010 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new EverybodyLetsHaveFun(card)];

    sealed class EverybodyLetsHaveFun(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state)
        {
            Quiet.Charge(Controller);
            if (Quiet.Take(Controller.VeskaPower, null, "Elige una carta de tu veska Power") is { } card)
            {
                card.FaceUp = false;
                Controller.Hand.PlaceOnTop(card);
            }
            Effects.Shuffle(Controller.VeskaPower.Cards, state.Rng);
        }
    }
}
