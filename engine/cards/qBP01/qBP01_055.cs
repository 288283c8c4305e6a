using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Shares archived cheers out among members with ID, and hits harder beside one.</summary>
public sealed class qBP01_055 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new Zelkar15(card), new RelationSkyBonus(card, host)];

    sealed class Zelkar15(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state)
        {
            var archive = Controller.Archive;
            var members = Controller.Stage.All().Where(member => Effects.HasTag(member, "ID")).ToList();
            var most = Math.Min(3, Math.Min(members.Count, archive.Cards.Count(Effects.IsCheer)));
            if (most == 0 || !CardChoice.Confirm(Source, "¿Activar ZELKAR 15?")) return;

            for (var left = CardChoice.PickCount(Source, 1, most, "¿A cuántos veskamem #ID enviar una Cheer?"); left > 0; left--)
            {
                var member = VeskamemChoice.PickFor(Controller, members, null, "Elige el veskamem #ID que recibe esta Cheer", forceChoice: true);
                if (member is null) return;
                var cheer = CardChoice.PickOne(archive.Cards, Effects.IsCheer, $"Elige la Cheer del Archive para {member.TopDefinition.Name}");
                if (cheer is null || !archive.Remove(cheer)) return;
                Effects.AttachCheer(state, Controller, cheer, member);
                members.Remove(member);
            }
        }
    }

    sealed class RelationSkyBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "Relation Sky")
    {
        protected override int Amount => 50;

        protected override bool Applies(GameState state) => Controller.Stage.All().Any(member => member != Host && Quiet.HasTag(member, "ID"));
    }
}
