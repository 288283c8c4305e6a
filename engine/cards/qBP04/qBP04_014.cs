using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Calls her characters back, and hits harder beside a friend with GAMERS.</summary>
public sealed class qBP04_014 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new ComeBack(card), new MyPreciousOneBonus(card, host)];

    sealed class ComeBack(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state)
        {
            var characters = CardChoice.PickMany(
                Controller.Archive.Cards, 0, 2, card => Quiet.HasTag(card, "Pivrenta's Character"), "Puedes elegir hasta 2 cartas del archive");
            foreach (var character in characters) Quiet.Move(character, Controller.Archive, Controller.Hand);
        }
    }

    sealed class MyPreciousOneBonus(CardInstance card, VeskamemStack host) : BesideGamers(card, host, "My Precious One");
}
