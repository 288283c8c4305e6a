using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Needs less beside Relquara Ralbrino.</summary>
public sealed class qBP03_037 : ArtsOnlyCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new ImNotRelquara(card)];

    sealed class ImNotRelquara(CardInstance card) : CardAbility(card), IArtsRule
    {
        public string ArtName => "I'm not Relquara, I'm Dekkorin";

        public IReadOnlyList<CardColor> ModifyCost(IReadOnlyList<CardColor> cost, GameState state, VeskamemStack attacker) =>
            CardNames.Is(Controller.Stage.Center, "Relquara Ralbrino") ? ArtsCost.Without(cost, CardColor.Colorless, 1) : cost;
    }
}
