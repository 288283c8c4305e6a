using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qPR;

/// <summary>Rolls for a red or blue cheer to the back.</summary>
public sealed class qPR_001 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new SomeoneSprout(card)];

    sealed class SomeoneSprout(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state)
        {
            if (Quiet.OfferDie(state, Source) is not { } die) return;
            var cheers = Controller.CheerDeck;
            if (die % 2 != 0 && cheers.Cards.Exists(IsRedOrBlueCheer)
                && VeskamemChoice.PickOne(Controller.Stage.Back, null, "Elige un miembro de tu Back") is { } member
                && Quiet.MayTake(cheers, IsRedOrBlueCheer, "Puedes revelar un Cheer rojo o azul") is { } cheer)
                Effects.AttachCheer(state, Controller, cheer, member);
            Effects.Shuffle(cheers.Cards, state.Rng);
        }

        static bool IsRedOrBlueCheer(CardInstance card) => card.Definition is { CardType: CardType.Cheer, Color: CardColor.Red or CardColor.Blue };
    }
}
