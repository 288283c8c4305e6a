using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Supplies the couple, and hits harder with cheers of other colors.</summary>
public sealed class qBP03_024 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new ZervoldeProtecc(card), new ZervoldeAttaccBonus(card, host), new ZervoldeAttaccEffect(card, host)];

    static bool HasForeignCheers(VeskamemStack member) =>
        member.Attached.Count(card => Effects.IsCheer(card) && card.Definition.Color != CardColor.Green) >= 2;

    sealed class ZervoldeProtecc(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state)
        {
            foreach (var name in new[] { "Zervolde Drumvase", "Kormalin Molsmund" })
                Quiet.SendArchivedCheer(
                    Controller, () => VeskamemChoice.PickOne(Controller.Stage.All(), member => CardNames.Is(member, name), Prompts.OwnMember), Effects.IsCheer, optional: true);
        }
    }

    sealed class ZervoldeAttaccBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 50;

        protected override bool Applies(GameState state) => HasForeignCheers(Host);
    }

    sealed class ZervoldeAttaccEffect(CardInstance card, VeskamemStack host) : ArtsBonusIf(card, "Zervolde Attacc　100+", 50)
    {
        protected override bool Applies(GameState state, VeskamemStack? target) => HasForeignCheers(host);
    }
}
