using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qEB01;

/// <summary>Strengthens every summery member, and sends a cheer from the archive.</summary>
public sealed class qEB01_027 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new SummerConcert(card);

    sealed class SummerConcert(CardInstance card) : SupportAbility(card)
    {
        protected override bool CanHelp(GameState state) => Controller.Archive.Cards.Exists(Effects.IsCheer) || Controller.Stage.All().Any(Summer.Has);

        public override void Resolve(GameState state)
        {
            Effects.Strengthen(state, Controller.Stage.All().Where(Summer.Has), 30);
            Effects.CheerFromArchive(state, Controller, null, optional: false);
        }
    }
}
