using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP07;

/// <summary>Never comes without her doll.</summary>
public sealed class qBP07_019 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new AllSet(card), new WindUpWaltz(card)];

    sealed class AllSet(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state)
        {
            if (CardChoice.PickOne(Controller.Deck.Cards, IsDoll, "Revela ORMAVEL o Solmarin") is { } doll
                && Effects.ChooseHolder(Controller, doll, SharesName, "Elige tu Linthorva para adjuntar la carta") is { } member)
            {
                CardChoice.Announce([doll], [doll]);
                doll.FaceUp = true;
                Quiet.Attach(doll, Controller.Deck, member);
            }
            Effects.Shuffle(Controller.Deck.Cards, state.Rng);
        }

        static bool IsDoll(CardInstance card) => Effects.IsSupport(card) && CardNames.Is(card, "ORMAVEL");

        bool SharesName(VeskamemStack member) => CardNames.ShareName(member.TopDefinition, Source.Definition);
    }

    sealed class WindUpWaltz(CardInstance card) : ArtsEffect(card, "Wind-Up Waltz")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (self.Attached.Exists(card => Effects.IsMascot(card) || Effects.IsFan(card))) Effects.Draw(Controller, 1);
        }
    }
}
