using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>A support of the newest sets that is played from the hand; its card number says when it may be played and what it does.</summary>
public abstract class NewSetSupportEffect : CardEffect
{
    public sealed override IEnumerable<IAbility> GetAbilities(CardInstance self, GameState state)
    {
        if (self.Owner.Hand.Cards.Contains(self)) yield return new ResolveSupport(self);
    }

    sealed class ResolveSupport(CardInstance source) : SupportAbility(source)
    {
        bool costPaid = true;

        public override bool CanPay(GameState state) =>
            !(IsOncePerTurn && NameUsedThisTurn) && new SupportPlay(Source, state).IsAllowed();

        protected override bool CanHelp(GameState state) => new SupportPlay(Source, state).CanHelp();

        public override void PayCost(GameState state) => costPaid = new SupportPlay(Source, state).PaysCost();

        public override void Resolve(GameState state)
        {
            if (costPaid) new SupportPlay(Source, state).Resolve();
        }

        bool IsOncePerTurn => Source.Definition.CardNumber is
            "qBP07-093" or "qBP08-092" or "qBP08-093" or "qBP08-094" or "qBP08-097" or "qBP08-099" or "qBP09-095";
    }
}
