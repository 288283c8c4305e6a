using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Sends the opposing center a cheer, and hits center and collab for each that she has.</summary>
public sealed class qBP04_060 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new CheerReverse(card), new GameStreaming(card)];

    sealed class CheerReverse(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state)
        {
            var opponent = state.Opponent(Controller);
            if (opponent.Stage.Center is { } center && opponent.Archive.Cards.Find(Effects.IsCheer) is { } lowest
                && May("send 1 cheer from your opponent's archive to your opponent's center veskamem"))
                Quiet.Attach(lowest, opponent.Archive, center);
        }
    }

    sealed class GameStreaming(CardInstance card) : ArtsEffect(card, "Game Streaming")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            var opposing = state.Opponent(Controller).Stage;
            if (opposing.Center is not { } center) return;
            var damage = 10 * center.Attached.Count(Effects.IsCheer);
            SpecialDamage.Deal(state, center, damage, Source);
            SpecialDamage.Deal(state, opposing.Collab, damage, Source);
        }
    }
}
