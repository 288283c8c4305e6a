using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Serves a cheer to call a Debut of GAMERS.</summary>
public sealed class qBP03_062 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new WelquaraDiner(card, host)];

    sealed class WelquaraDiner(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            if (HostIsOnStage && PaysCheer(Host, Effects.IsCheer, "archive 1 cheer from this veskamem"))
                Quiet.SearchDeck(state, Controller, IsYoungGamer, Prompts.DeckCard);
        }

        static bool IsYoungGamer(CardInstance card) => Effects.IsDebut(card) && Quiet.HasTag(card, "GAMERS");
    }
}
