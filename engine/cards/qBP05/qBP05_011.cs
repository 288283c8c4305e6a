using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Strengthens the front with Gen 3, and hits harder for every name among them.</summary>
public sealed class qBP05_011 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new WithEveryoneHere(card), new YambrosaIsPleasedBonus(card, host)];

    sealed class WithEveryoneHere(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state) =>
            Effects.Strengthen(state, Controller.Stage.Front().Where(member => Quiet.HasTag(member, "Gen 3")), 10);
    }

    sealed class YambrosaIsPleasedBonus(CardInstance card, VeskamemStack host) : Gen3NamesBonus(card, host, "Yambrosa Is Pleased");
}
