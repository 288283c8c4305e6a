using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD02;

/// <summary>Calls a mascot back, and turns hand cards into damage.</summary>
public sealed class qSD02_010 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ComeBack(card, host), new TorVelDasGalvetri(card)];

    sealed class ComeBack(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        public override void Resolve(GameState state) =>
            Quiet.Move(CardChoice.PickOne(Controller.Archive.Cards, Effects.IsMascot, Prompts.ArchiveCard), Controller.Archive, Controller.Hand);
    }

    sealed class TorVelDasGalvetri(CardInstance card) : ArtsHandBarrage(card, "TorVelDa's \"Galvetri\"", most: 3, damage: 40);
}
