using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Receives a cheer among friends with Gen 3, and draws under a white oshi.</summary>
public sealed class qBP05_015 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new Carrots(card), new DontNeedEmLastrimo(card)];

    sealed class Carrots(CardInstance card) : ArtsEffect(card, "Carrots...")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (Count.Members(Controller, member => Quiet.HasTag(member, "Gen 3")) >= 3) Quiet.SendTopCheer(Controller, self);
        }
    }

    sealed class DontNeedEmLastrimo(CardInstance card) : ArtsEffect(card, "Don't Need 'Em, Lastrimo?")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (Controller.Oshi?.Definition.Color == CardColor.White) Effects.Draw(Controller, 1);
        }
    }
}
