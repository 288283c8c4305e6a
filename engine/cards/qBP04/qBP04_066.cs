using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Changes the whole hand, and hits harder for the opponent's archived cheers.</summary>
public sealed class qBP04_066 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new TheJewelOfEmotions(card), new RadianceBonus(card, host)];

    sealed class TheJewelOfEmotions(CardInstance card) : BloomEffect(card)
    {
        const string Used = "bloom:The Jewel of Emotions";

        protected override bool Applies(GameState state) => !UsedThisTurn(state, Used);

        public override void Resolve(GameState state)
        {
            if (UsedThisTurn(state, Used) || Controller.Hand.Count == 0 || !May("archive all of your hand: draw 1 card for each card archived")) return;
            UseThisTurn(state, Used);
            var hand = Controller.Hand.Cards.ToList();
            foreach (var card in hand) Quiet.Move(card, Controller.Hand, Controller.Archive);
            Effects.Draw(Controller, hand.Count);
        }
    }

    sealed class RadianceBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "I Hope You'll Feel My Radiance!")
    {
        protected override int Amount => 10 * State.Opponent(Controller).Archive.Cards.Count(Effects.IsCheer);
    }
}
