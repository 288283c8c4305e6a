using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Archives two hand cards for strength, and hits harder beside another 2nd with ID Gen 2.</summary>
public sealed class qBP02_053 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new RevivedZombie(card, host), new CalculatedStrategyBonus(card, host)];

    sealed class RevivedZombie(CardInstance card, VeskamemStack host) : BloomEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            if (HostIsOnStage && PaysTwoHandCards("Puedes archivar 2 cartas de tu mano")) state.AddArtsBonusUntilEndOfTurn(Host, 40);
        }
    }

    sealed class CalculatedStrategyBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "Calculated Strategy")
    {
        protected override int Amount => 40;

        protected override bool Applies(GameState state) => Count.Members(Controller, IsSenior) >= 2;

        static bool IsSenior(VeskamemStack member) => member.TopDefinition.BloomLevel == BloomLevel.Second && Quiet.HasTag(member, "ID Gen 2");
    }
}
