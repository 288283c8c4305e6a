using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP07;

/// <summary>Feeds the fifth generation, and lets a whole pack of herself loose.</summary>
public sealed class qBP07_007 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new SuperMurzellaEnergy(card), new Wolmendra(card)];

    sealed class SuperMurzellaEnergy(CardInstance card) : OshiSkillEffect(card, "Super Murzella Energy", perGame: false)
    {
        protected override bool CanHelp(GameState state) => Controller.Archive.Cards.Exists(Effects.IsCheer) && Controller.Stage.All().Any(IsEnergetic);

        protected override void Apply(GameState state)
        {
            foreach (var member in Controller.Stage.All().Where(IsEnergetic))
                if (Quiet.MayTake(Controller.Archive, Effects.IsCheer, "Puedes enviar un Cheer") is { } cheer) Effects.AttachCheer(state, Controller, cheer, member);
        }

        static bool IsEnergetic(VeskamemStack member) => member.TopDefinition.BloomLevel == BloomLevel.Second && Effects.HasTag(member, "Gen 5");
    }

    sealed class Wolmendra(CardInstance card) : OshiSkillEffect(card, "Wolmendra!!!", perGame: true)
    {
        protected override bool CanHelp(GameState state) => Controller.Stage.HasRoomFor(1);

        protected override void Apply(GameState state)
        {
            var room = Enumerable.Range(1, 4).Count(Controller.Stage.HasRoomFor);
            foreach (var member in CardChoice.PickMany(Controller.Deck.Cards, 0, room, IsDouble, "Elige de 1 a 4 Gildrova Debut"))
                if (Effects.PlaceOnStage(state, Controller, member)) Controller.Deck.Remove(member);
            Effects.Shuffle(Controller.Deck.Cards, state.Rng);
        }

        bool IsDouble(CardInstance card) => Effects.IsDebut(card) && CardNames.ShareName(card.Definition, Source.Definition);
    }
}
