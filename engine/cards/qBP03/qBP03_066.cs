using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Leaves a cheer behind, and gives up a card under her against a 2nd member.</summary>
public sealed class qBP03_066 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new WanDafuul(card, host), new BiggestDisasterEffect(card, host)];

    sealed class WanDafuul(CardInstance card, VeskamemStack host) : HostTrigger(card, host, GameEventType.VeskamemDowned)
    {
        public override void Resolve(GameState state) => Quiet.SendTopCheer(
            Controller, () => VeskamemChoice.PickOne(Controller.Stage.All(), member => CardNames.Is(member, "Melvarka Welquara"), Prompts.OwnMember));
    }

    sealed class BiggestDisasterEffect(CardInstance card, VeskamemStack host) : ArtsEffect(card, "The Biggest Disaster　120+")
    {
        public override int ModifyDamage(GameState state, VeskamemStack target, int damageSoFar)
        {
            if (target.TopDefinition.BloomLevel != BloomLevel.Second) return damageSoFar;
            var stacked = host.Cards.Find(card => card != host.TopCard && Effects.IsFirst(card));
            if (stacked is null || !May("archive 1 1st veskamem stacked to this veskamem: this Arts gets +50")) return damageSoFar;
            host.Cards.Remove(stacked);
            Controller.Archive.PlaceOnTop(stacked);
            return damageSoFar + 50;
        }
    }
}
