using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Burns a cheer of the back for special damage, and snacks on Ulvarin Kelquara.</summary>
public sealed class qBP03_019 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new SingingIsFun(card), new SlurpEffect(card)];

    sealed class SingingIsFun(CardInstance card) : BloomEffect(card)
    {
        const string Used = "bloom_effect:Singing is Fun";

        protected override bool Applies(GameState state) => !UsedThisTurn(state, Used);

        public override void Resolve(GameState state)
        {
            if (UsedThisTurn(state, Used) || !PaysCheer(Controller.Stage.Back, "archive 1 cheer from your back veskamem", Prompts.OwnBackMember)) return;
            UseThisTurn(state, Used);
            Effects.HitCenterOrCollab(state, Source, 30);
        }
    }

    sealed class SlurpEffect(CardInstance card) : ArtsEffect(card, "Slurp")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (self.DamageTaken == 0 || Quiet.TakeForDeckBottom(Controller, card => CardNames.Is(card, "Ulvarin Kelquara")) is not { } snack) return;
            Controller.Deck.PlaceOnBottom(snack);
            Effects.Heal(state, Controller, self, 20);
        }
    }
}
