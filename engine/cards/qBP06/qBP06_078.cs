using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Trades a cheer for a Debut card of the oshi.</summary>
public sealed class qBP06_078 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new EarthAndTerra(card, host)];

    sealed class EarthAndTerra(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            if (!HostIsOnStage || !Quiet.Archive(CardChoice.PickOptional(Host.Attached, Effects.IsCheer, "Puedes archivar 1 cheer"), Host)) return;
            Quiet.SearchDeck(state, Controller, Fits, Prompts.DeckCard);
        }

        bool Fits(CardInstance card) => Effects.IsDebut(card) && CardNames.Is(card, Controller.Oshi.Definition.Name);
    }
}
