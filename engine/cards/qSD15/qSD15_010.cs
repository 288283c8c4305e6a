using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD15;

/// <summary>Strengthens an Ulbresca Odvarsa, more so with three cheers.</summary>
public sealed class qSD15_010 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new MatsutakeDanceCard(card);

    sealed class MatsutakeDanceCard(CardInstance card) : SupportAbility(card)
    {
        public override bool CanPay(GameState state) => Controller.Stage.All().Any(IsOdvarsa);

        public override void Resolve(GameState state)
        {
            if (VeskamemChoice.PickFor(Controller, Controller.Stage.All(), IsOdvarsa, "Elige una Ulbresca Odvarsa") is { } dancer)
                state.AddArtsBonusUntilEndOfTurn(dancer, dancer.Attached.Count(Effects.IsCheer) >= 3 ? 20 : 10);
        }

        static bool IsOdvarsa(VeskamemStack member) => CardNames.Is(member, "Ulbresca Odvarsa");
    }
}
