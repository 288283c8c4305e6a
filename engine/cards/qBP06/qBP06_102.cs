using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>HP+20; a downed Zaldomir Velkadine leaves a yellow cheer to another one.</summary>
public sealed class qBP06_102 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new ZalbresaBonus(card, host), new VelkadineCheerReattach(card, host)];

    sealed class ZalbresaBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Hp => 20;
    }

    sealed class VelkadineCheerReattach(CardInstance card, VeskamemStack host) : OnDownedInOpponentTurn(card, host)
    {
        const string Offer = "reattach 1 yellow cheer from this veskamem to your other 〈Zaldomir Velkadine〉";

        IReadOnlyList<CardInstance> archivedCheers = [];

        protected override bool Applies(GameEvent evt, GameState state)
        {
            archivedCheers = evt.ArchivedCheers ?? [];
            return archivedCheers.Count > 0 && IsVelkadine(Host);
        }

        public override void Resolve(GameState state)
        {
            var archive = Controller.Archive;
            var cheer = archivedCheers.FirstOrDefault(cheer => cheer.Definition.Color == CardColor.Yellow && archive.Cards.Contains(cheer));
            if (cheer is not null && Controller.Stage.All().Any(IsVelkadine) && May(Offer))
                Quiet.Attach(cheer, archive, VeskamemChoice.PickOne(Controller.Stage.All(), IsVelkadine, Prompts.OwnMember));
        }

        static bool IsVelkadine(VeskamemStack member) => CardNames.Is(member, "Zaldomir Velkadine");
    }
}
