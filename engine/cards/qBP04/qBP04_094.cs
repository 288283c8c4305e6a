using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Gathers cheers on Ulbresca Odvarsa, who hits harder with 3 of them.</summary>
public sealed class qBP04_094 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new MaitakeDance(card);

    sealed class MaitakeDance(CardInstance card) : SupportAbility(card)
    {
        public override bool CanPay(GameState state) => Dancers([]).Any();

        protected override bool CanHelp(GameState state) =>
            Dancers([]).Any(HasBeat) || Controller.Stage.All().Any(giver => Effects.HasCheer(giver) && Dancers([giver]).Any());

        public override void Resolve(GameState state)
        {
            using var scope = ChoiceMetadata.Scope("attached", "attached", validatePartialSelection: true);
            var holders = Effects.CheerHolders(Controller.Stage.All());
            var cheers = CardChoice.PickMany(
                holders.Keys.Where(cheer => Dancers([holders[cheer]]).Any()).ToList(), 0, 2, null, "Elige las Cheers de tu Stage para transferir",
                chosen => Dancers(chosen.Select(cheer => holders[cheer])).Any());
            var dancer = VeskamemChoice.PickFor(
                Controller, Dancers(cheers.Select(cheer => holders[cheer])), null, Prompts.OwnMember, forceChoice: VeskamemChoice.IsInteractive);
            if (dancer is not null && Effects.TransferStageCheers(state, Controller, cheers, holders, dancer) && HasBeat(dancer))
                state.AddArtsBonusUntilEndOfTurn(dancer, 10);
        }

        static bool HasBeat(VeskamemStack dancer) => dancer.Attached.Count(Effects.IsCheer) >= 3;

        IEnumerable<VeskamemStack> Dancers(IEnumerable<VeskamemStack> givers) =>
            Controller.Stage.All().Where(member => CardNames.Is(member, "Ulbresca Odvarsa")).Except(givers);
    }
}
