using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP07;

/// <summary>Greets everyone of her name, and lives on her flock.</summary>
public sealed class qBP07_013 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new HaveANiceDay(card), new ThankYouOversheep(card, host)];

    sealed class HaveANiceDay(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state)
        {
            Effects.Strengthen(state, Controller.Stage.All().Where(member => CardNames.ShareName(member.TopDefinition, Source.Definition)), 20);
            if (Controller.Stage.Center?.Attached.Count(Effects.IsCheer) >= 6) Effects.Draw(Controller, 2);
        }
    }

    sealed class ThankYouOversheep(CardInstance card, VeskamemStack host) : ArtsEffect(card, "Thank You Oversheep!")
    {
        public override int KnownBonus(GameState state, VeskamemStack? target) => 50 * host.Attached.Count(card => CardNames.Is(card, "Lidronels"));
    }
}
