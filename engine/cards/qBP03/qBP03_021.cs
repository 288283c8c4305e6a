using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Supplies two shooters in the back, and burns their cheers for special damage.</summary>
public sealed class qBP03_021 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new WillFixItSomehow(card), new GodTierAimEffect(card)];

    sealed class WillFixItSomehow(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state)
        {
            foreach (var member in Controller.Stage.Back.Where(member => Quiet.HasTag(member, "Shooter")).Take(2))
            {
                if (CardChoice.PickOptional(Controller.Archive.Cards, Effects.IsGreenCheer, Prompts.ArchiveCard) is not { } cheer) return;
                Quiet.Attach(cheer, Controller.Archive, member);
            }
        }
    }

    sealed class GodTierAimEffect(CardInstance card) : ArtsEffect(card, "God-Tier Aim")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            var back = Controller.Stage.Back;
            if (!CardNames.Is(Controller.Oshi, "Nabrunek Yobrevan") || !back.Exists(Effects.HasCheer)) return;
            if (PaysCheer(back, "archive 1 cheer from your back veskamem", Prompts.OwnBackMember)) Effects.HitCenterOrCollab(state, Source, 40);
        }
    }
}
