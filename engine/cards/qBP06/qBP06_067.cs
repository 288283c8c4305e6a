using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Trades a hand card with GAMERS for a new one.</summary>
public sealed class qBP06_067 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new MadDogOfMarvu(card)];

    sealed class MadDogOfMarvu(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state)
        {
            if (PaysHandCard("archive 1 veskamem with #GAMERS from your hand", card => Effects.IsMember(card) && Quiet.HasTag(card, "GAMERS")))
                Effects.Draw(Controller, 1);
        }
    }
}
