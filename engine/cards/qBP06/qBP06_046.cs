using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Hits harder once the SP skill of Purdessa Ulgravis was used, and strikes the front for 2 hand cards.</summary>
public sealed class qBP06_046 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new YoureMistakenBonus(card, host), new EverlastingBonds(card, host)];

    sealed class YoureMistakenBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 20;

        protected override bool Applies(GameState state) => Controller.SpOshiSkillUsedThisGame && CardNames.Is(Controller.Oshi, "Purdessa Ulgravis");
    }

    sealed class EverlastingBonds(CardInstance card, VeskamemStack host) : ArtsEffect(card, "Everlasting Bonds")
    {
        const string Offer = "archive 2 cards from your hand: deal 50 special damage to your opponent's center veskamem or collab veskamem";

        public override int KnownBonus(GameState state, VeskamemStack? target) => new YoureMistakenBonus(Source, host).DamageOfHost(state);

        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (!CardNames.Is(Controller.Oshi, "Purdessa Ulgravis") || Controller.Hand.Count < 2 || !May(Offer)) return;
            Quiet.Discard(Controller, 2, Prompts.HandCardToArchive);
            Effects.HitCenterOrCollab(state, Source, 50);
        }
    }
}
