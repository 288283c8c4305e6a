using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Brings two singers along, and hits harder for every 1st among them.</summary>
public sealed class qBP05_062 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new SoManyFriendsMade(card), new ThanksEveryone(card)];

    sealed class SoManyFriendsMade(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state) => Quiet.FetchFromDeck(state, Controller, Controller.Deck.Cards.Where(IsFriend).Take(2));

        static bool IsFriend(CardInstance card) =>
            card.Definition is { CardType: CardType.Veskamem, BloomLevel: BloomLevel.First, IsBuzz: false } && Quiet.HasTag(card, "Singing");
    }

    sealed class ThanksEveryone(CardInstance card) : ArtsEffect(card, "Thanks, Everyone")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            var singers = Count.Members(Controller, member => member.TopDefinition.BloomLevel == BloomLevel.First && Quiet.HasTag(member, "Singing"));
            SpecialDamage.Deal(state, target, 20 * singers, Source);
        }
    }
}
