using VeskaTCG.Qa;

namespace VeskaTcg.Tests.Client.Qa;

public sealed class ReportFilesTests
{
    const string Good = """{ "id" : "new" }""";
    const string Older = """{ "id": "old" }""";

    readonly string folder = Directory.CreateTempSubdirectory("veska-reports-").FullName;

    string File => Path.Combine(folder, "report.json");

    [Fact]
    public void Each_write_keeps_what_was_there_before()
    {
        QaReportFiles.Write(File, new { id = "first" });
        QaReportFiles.Write(File, new { id = "second" });
        Assert.Equal(["report.json", "report.json.bak"], Directory.GetFiles(folder).Select(Path.GetFileName).Order());
        Assert.Contains("first", System.IO.File.ReadAllText(File + ".bak"));
    }

    [Theory]
    [InlineData(Good, Older, null, "new", false)]
    [InlineData(null, Older, null, "old", false)]
    [InlineData("[1, 2]", Older, null, "old", true)]                    // another kind of file
    [InlineData("""{ "name": "id" }""", null, Older, "old", true)]      // the field is missing
    [InlineData("""{ "id": """, """{ "id": """, Older, "old", true)]    // the power went off
    [InlineData(null, null, null, null, false)]
    public void A_damaged_file_is_mended_from_its_older_self(string? main, string? backup, string? draft, string? id, bool damageIsKept)
    {
        foreach (var (name, text) in new[] { (File, main), (File + ".bak", backup), (File + ".tmp", draft) })
            if (text is not null) System.IO.File.WriteAllText(name, text);
        Assert.Equal(id, QaReportFiles.Read<QaReport>(File, "id")?.Id);
        Assert.Equal(id is not null, System.IO.File.Exists(File));
        Assert.Equal(damageIsKept, Directory.GetFiles(folder, "*.corrupt-*").Length == 1);
    }

    [Fact]
    public void What_nobody_can_read_is_left_alone()
    {
        System.IO.File.WriteAllText(File, "torn");
        Assert.Contains(File, Assert.Throws<InvalidDataException>(() => QaReportFiles.Read<QaReport>(File)).Message);
        Assert.Equal("torn", System.IO.File.ReadAllText(File));
    }
}
