using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD04;

/// <summary>Restores 20 HP, and strengthens when somebody can cook.</summary>
public sealed class qSD04_013 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new HulvadrasOmurice(card);

    sealed class HulvadrasOmurice(CardInstance card) : SupportAbility(card)
    {
        public override bool CanPay(GameState state) => Controller.Stage.Count > 0;

        protected override bool CanHelp(GameState state) => Controller.Stage.All().Any(member => member.DamageTaken > 0 || Cooks(member));

        public override void Resolve(GameState state)
        {
            if (VeskamemChoice.PickOne(Controller.Stage.All(), null, Prompts.OwnMember) is not { } guest) return;
            Effects.Heal(state, Controller, guest, 20);
            if (Controller.Stage.All().Any(Cooks)) state.AddArtsBonusUntilEndOfTurn(guest, 20);
        }

        static bool Cooks(VeskamemStack member) => Quiet.HasTag(member, "Cooking");
    }
}
