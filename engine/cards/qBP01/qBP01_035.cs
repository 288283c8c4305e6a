using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Hands a tool from the archive on, and earns a cheer with her own.</summary>
public sealed class qBP01_035 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new BremenMusicFestival(card), new DelMoraFantasia(card)];

    sealed class BremenMusicFestival(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state)
        {
            if (CardChoice.PickOptional(Controller.Archive.Cards, card => Effects.IsTool(card) && Effects.HasHolder(Controller, card), Prompts.ArchiveCard) is { } tool)
                Quiet.Attach(tool, Controller.Archive, Effects.ChooseHolder(Controller, tool));
        }
    }

    sealed class DelMoraFantasia(CardInstance card) : ArtsEffect(card, "DelMora Fantasia")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (self.Attached.Exists(Effects.IsTool))
                Effects.SendTopCheerTo(state, Controller, () => VeskamemChoice.PickOne(Controller.Stage.All(), null, Prompts.CheerRecipient));
        }
    }
}
