using System.Globalization;

namespace VeskaTCG.Online;

public static partial class UpdatePlan
{
    /// <summary>
    /// What replaces the installation once the game has ended: it waits for the game, unpacks the new version and swaps it
    /// in file by file. The old files are only moved aside, so after any failure they are put back. Either way the game
    /// starts again. It notes every step in a log in the temporary folder. Where the machine is switched off in the middle,
    /// the game still has its old version number, and is offered the same update again.
    /// </summary>
    /// <remarks>Paths go to .NET or to -LiteralPath: everywhere else PowerShell reads brackets as a pattern.</remarks>
    public static string Script(int processId, string packagePath, string installRoot, string executablePath)
    {
        var process = processId.ToString(CultureInfo.InvariantCulture);
        var versionFile = typeof(GateConfig).Assembly.GetName().Name + ".dll";
        return $$$"""
            # Relevo de actualizacion de TCGVeska. Lo escribe el juego.
            $paquete = {{{Quote(packagePath)}}}
            $juego = {{{Quote(installRoot)}}}
            $programa = {{{Quote(executablePath)}}}
            $temporal = [IO.Path]::GetTempPath()
            $logFile = [IO.Path]::Combine($temporal, 'tcgveska-actualizar.log')
            function Log($msg) { Add-Content -LiteralPath $logFile -Value "[$(Get-Date -Format 'yyyy-MM-dd HH:mm:ss')] $msg" -ErrorAction SilentlyContinue }
            function Borrar($ruta) { Remove-Item -LiteralPath $ruta -Recurse -Force -ErrorAction SilentlyContinue }
            function Preparar($archivo) { [void][IO.Directory]::CreateDirectory([IO.Path]::GetDirectoryName($archivo)) }
            function Huella($archivo) { [BitConverter]::ToString([Security.Cryptography.SHA256]::Create().ComputeHash([IO.File]::ReadAllBytes($archivo))) }
            $ErrorActionPreference = 'Stop'
            Log 'Iniciando relevo de actualizacion...'

            # Esperar a que el juego actual se cierre completamente
            try { Wait-Process -Id {{{process}}} -Timeout 30 } catch { Log 'Timeout o proceso finalizado' }

            # Cerrar solo el proceso que solicito esta actualizacion
            try { Stop-Process -Id {{{process}}} -Force -ErrorAction SilentlyContinue } catch {}
            Start-Sleep -Seconds 2

            $destino = [IO.Path]::Combine($juego, 'tcgveska-nuevo-' + [guid]::NewGuid())
            $anterior = [IO.Path]::Combine($juego, 'tcgveska-anterior-' + [guid]::NewGuid())
            $tocados = New-Object 'Collections.Generic.HashSet[string]'

            # Cambia un archivo por el nuevo y guarda el viejo. Un archivo en uso se queda donde esta.
            function Cambiar($nuevo, $relativo) {
                $actual = [IO.Path]::Combine($juego, $relativo)
                # Las bibliotecas casi nunca cambian, y el juego no arranca si un relevo cortado deja una a medias
                if ([IO.Path]::GetFileName($relativo) -eq $relativo -and [IO.File]::Exists($actual) -and (Huella $actual) -eq (Huella $nuevo)) { return }
                if (-not $tocados.Contains($relativo) -and [IO.File]::Exists($actual)) {
                    [IO.File]::Open($actual, 'Open', 'Read', 'None').Dispose()
                    $guardado = [IO.Path]::Combine($anterior, $relativo)
                    Preparar $guardado
                    [IO.File]::Move($actual, $guardado)
                }
                [void]$tocados.Add($relativo)
                Preparar $actual
                [IO.File]::Move($nuevo, $actual)
            }

            $copiado = $false
            try {
                Log "Descomprimiendo paquete a $destino..."
                Add-Type -AssemblyName System.IO.Compression.FileSystem
                [IO.Compression.ZipFile]::ExtractToDirectory($paquete, $destino)

                # El zip puede traer el juego dentro de una carpeta o suelto en la raiz.
                $exe = [IO.Directory]::GetFiles($destino, [IO.Path]::GetFileName($programa), 'AllDirectories') | Sort-Object Length | Select-Object -First 1
                if (-not $exe) { throw 'El paquete no contiene el juego.' }
                $raiz = [IO.Path]::GetDirectoryName($exe)
                Log "Carpeta de origen con archivos: $raiz"

                # El programa va al final: despues de el, solo el archivo que dice su version y la lista que permite borrar lo viejo
                $nuevos = [IO.Directory]::GetFiles($raiz, '*', 'AllDirectories') | Sort-Object {
                    switch -Wildcard ($_.Substring($raiz.Length + 1)) {
                        '*[\/]*' { 0; break }
                        {{{Quote(InstallCleanup.ListFile)}}} { 4; break }
                        {{{Quote(versionFile)}}} { 3; break }
                        'VeskaTcg*' { 2; break }
                        default { 1 }
                    }
                }

                # Reintentar da tiempo a que los bloqueos de archivos se liberen
                $i = 1
                foreach ($nuevo in $nuevos) {
                    while ($true) {
                        try {
                            Cambiar $nuevo $nuevo.Substring($raiz.Length + 1)
                            break
                        } catch {
                            if ($i -eq 15) { throw "No se pudieron copiar los archivos despues de 15 intentos: $_" }
                            Log "Intento $i de copia fallo: $_. Reintentando en 1s..."
                            $i++
                            Start-Sleep -Seconds 1
                        }
                    }
                }
                $copiado = $true
                Log "Copia completada con exito en el intento $i"
            } catch {
                Log "ERROR CRITICO: $_"
            }

            # Tras un fallo, el juego vuelve a ser el de antes
            $entero = $true
            if (-not $copiado) {
                foreach ($relativo in $tocados) {
                    $actual = [IO.Path]::Combine($juego, $relativo)
                    $guardado = [IO.Path]::Combine($anterior, $relativo)
                    try {
                        if ([IO.File]::Exists($actual)) { [IO.File]::Delete($actual) }
                        if ([IO.File]::Exists($guardado)) { [IO.File]::Move($guardado, $actual) }
                    } catch {
                        $entero = $false
                        Log "No se pudo restaurar $relativo; los archivos viejos se quedan en ${anterior}: $_"
                    }
                }
            }

            # Limpieza
            $ErrorActionPreference = 'Continue'
            Borrar $destino
            if ($entero) { Borrar $anterior }
            if ($copiado) {
                Borrar $paquete
                # Lo que dejo un relevo cortado
                foreach ($resto in [IO.Directory]::GetDirectories($juego, 'tcgveska-*-*')) { Borrar $resto }
            }

            # Volver a arrancar el juego
            Log "Arrancando $programa..."
            Start-Sleep -Milliseconds 500
            try {
                $inicio = New-Object Diagnostics.ProcessStartInfo $programa
                $inicio.WorkingDirectory = $juego
                [void][Diagnostics.Process]::Start($inicio)
            } catch {
                Log "No se pudo arrancar el juego: $_"
                exit 1
            }
            if (-not $copiado) { exit 1 }
            Log 'Relevo finalizado correctamente.'

            """.ReplaceLineEndings();
    }
}
