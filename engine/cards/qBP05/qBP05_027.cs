using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Trades her tool for a new card, heals everybody under her own oshi, and draws after a victory.</summary>
public sealed class qBP05_027 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new GamesSportsCamping(card, host), new OneForAll(card)];

    sealed class GamesSportsCamping(CardInstance card, VeskamemStack host) : BloomEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            if (!HostIsOnStage || Host.Attached.Find(Effects.IsTool) is not { } tool || !May("archive 1 tool attached to this veskamem")) return;
            if (Quiet.Archive(tool, Host)) Quiet.SearchDeck(state, Controller, card => Effects.IsMember(card) || Effects.IsTool(card), Prompts.DeckCard);
        }
    }

    sealed class OneForAll(CardInstance card) : ArtsEffect(card, "One for All")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (CardNames.Is(Controller.Oshi, "Lembrino Narvesca"))
                foreach (var member in Controller.Stage.All()) Effects.Heal(state, Controller, member, 20);
            if (targetDowned) Effects.Draw(Controller, 1);
        }
    }
}
