using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Lets the dead bloom.</summary>
public sealed class qBP02_006 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new ZombieTactics(card), new AzuldrenRevives(card)];

    sealed class ZombieTactics(CardInstance card) : OshiSkillEffect(card, "Zombie Tactics", perGame: false)
    {
        protected override bool CanHelp(GameState state) => Controller.Stage.All().Any(member => IsIdGen2(member) && BloomRules.CanBloom(member, again: false));

        protected override void Apply(GameState state)
        {
            if (VeskamemChoice.PickOne(Controller.Stage.All(), member => IsIdGen2(member) && Revival.Awaits(member), Prompts.OwnMember) is { } member)
                Revival.Bloom(state, member, Quiet.Take(Controller.Archive, card => Revival.Fits(member, card), Prompts.ArchiveCard));
        }

        static bool IsIdGen2(VeskamemStack member) => Quiet.HasTag(member, "ID Gen 2");
    }

    sealed class AzuldrenRevives(CardInstance card) : OshiSkillEffect(card, "Azuldren Revives", perGame: true)
    {
        protected override void Apply(GameState state)
        {
            Effects.Draw(Controller, 4);
            Quiet.Discard(Controller, 2);
            if (VeskamemChoice.PickOne(Controller.Stage.All(), Revival.Awaits, Prompts.OwnMember) is { } member)
                Revival.Bloom(state, member, Quiet.MayTake(Controller.Archive, card => Revival.Fits(member, card), Prompts.ArchiveCard));
        }
    }
}
