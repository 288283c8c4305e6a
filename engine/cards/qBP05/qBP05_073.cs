using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Picks a cheer for Udvarsa Cerpolin, and hits harder for the cheers of ID Gen 1.</summary>
public sealed class qBP05_073 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new Brrrr(card, host), new Re4geBonus(card, host)];

    sealed class Brrrr(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            var looked = EffectOperations.LookTop(Controller.CheerDeck, 3);
            if (CardChoice.PickLooked(looked, Effects.IsCheer) is { } cheer
                && (Effects.ChooseOwnNamed(Controller, "Udvarsa Cerpolin") ?? (HostIsOnStage ? Host : null)) is { } member)
            {
                looked.Remove(cheer);
                member.Attached.Add(cheer);
            }
            looked.Reverse();
            EffectOperations.Bottom(Controller.CheerDeck, looked);
            Effects.Draw(Controller, 1);
        }
    }

    sealed class Re4geBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "It's Time to RE4GE !!!!!")
    {
        protected override int Amount =>
            10 * Math.Min(10, Controller.Stage.All().Where(member => Quiet.HasTag(member, "ID Gen 1")).Sum(member => member.Attached.Count(Effects.IsCheer)));

        protected override bool Applies(GameState state) => CardNames.Is(Controller.Oshi, "Udvarsa Cerpolin");
    }
}
