using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Draws after a mushroom event, and sends an archived cheer to a member with DuVARSK.</summary>
public sealed class qBP06_033 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new TarnishedBlackFeathers(card), new Kusabira(card)];

    sealed class TarnishedBlackFeathers(CardInstance card) : BloomEffect(card)
    {
        const string Used = "bloom_effect:Tarnished Black Feathers";

        protected override bool Applies(GameState state) => !UsedThisTurn(state, Used) && Controller.SupportsPlayedThisTurn.Exists(IsMushroomEvent);

        public override void Resolve(GameState state)
        {
            if (UseOnceThisTurn(state, Used)) Effects.Draw(Controller, 2);
        }

        static bool IsMushroomEvent(CardDefinition card) => card.SupportSubtype == SupportSubtype.Event && Quiet.HasTag(card, "Mushroom");
    }

    sealed class Kusabira(CardInstance card) : ArtsCheerFromArchiveToTag(card, "Kusabira", "DuVARSK");
}
