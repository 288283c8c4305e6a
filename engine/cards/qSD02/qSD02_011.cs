using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD02;

/// <summary>Trades a member from the hand for a cheer on a Debut.</summary>
public sealed class qSD02_011 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new DemonBeastGathering(card, host)];

    sealed class DemonBeastGathering(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            var helps = Controller.CheerDeck.Count > 0 && Controller.Stage.All().Any(IsDebut);
            if (!PaysHandCard("archive 1 veskamem from your hand", Effects.IsMember, helps)) return;
            Quiet.SendTopCheer(Controller, () => VeskamemChoice.PickOne(Controller.Stage.All(), IsDebut, Prompts.OwnMember));
        }

        static bool IsDebut(VeskamemStack member) => member.TopDefinition.BloomLevel == BloomLevel.Debut;
    }
}
