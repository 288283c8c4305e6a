using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Trades two members who share a tag for two cards.</summary>
public sealed class qBP02_057 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new BestFes(card)];

    sealed class BestFes(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state)
        {
            if (PaysTwoHandCards("Elige 2 veskamem con la misma etiqueta para archivar", Effects.IsMember, ShareTag)) Effects.Draw(Controller, 2);
        }

        static bool ShareTag(CardInstance one, CardInstance other) => one.Definition.Tags.Intersect(other.Definition.Tags).Any();
    }
}
