using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qEB01;

/// <summary>Sends a cheer from the archive to a summery member.</summary>
public sealed class qEB01_031 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new PlayingWithWater(card);

    sealed class PlayingWithWater(CardInstance card) : SupportAbility(card)
    {
        protected override bool CanHelp(GameState state) => Controller.Archive.Cards.Exists(Effects.IsCheer) && Controller.Stage.All().Any(Summer.Has);

        public override void Resolve(GameState state) => Effects.CheerFromArchive(state, Controller, Summer.Tag, optional: false);
    }
}
