using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Calls a Debut of ID Gen 1.</summary>
public sealed class qBP03_077 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new BondBetweenGenmates(card)];

    sealed class BondBetweenGenmates(CardInstance card) : BloomEffect(card)
    {
        protected override bool Applies(GameState state) => Controller.Stage.HasRoomFor(1);

        public override void Resolve(GameState state) => Quiet.CallFromDeck(state, Controller, IsYoungGenmate);

        static bool IsYoungGenmate(CardInstance card) => Effects.IsDebut(card) && Quiet.HasTag(card, "ID Gen 1");
    }
}
