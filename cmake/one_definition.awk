# Reads the lines at the left margin, as grep finds them; tells names that are given twice, and fails if there are any.
#
# Two types of one name in one program also share their destructors and the like, so one of them frees what it never had.
# And a name that is local to a file must be the only one in its folder, which the next fresh clone compiles as one file
# (see Layer.cmake).
{ file = $0; sub(/:.*/, "", file); sub(/^[^:]*:/, "") }
file != last { last = file; depth = 0; folder = file; sub(/[^\/]*$/, file ~ /Test\.cpp$/ ? "Test" : "", folder) }
/^namespace.*\{$/ { space[++depth] = $2 == "{" ? folder " " : $2 "::"; next }
/^\}.*\/\/ namespace/ { depth--; next }

# Skips lines that define nothing: a definition has a value or a body, unless a function's arguments fill the line.
/^(\}|static_assert|template.*>$)/ || !(/ =|\{/ || (/\(.*,$/ && file ~ /cpp$/)) { next }
{
    name = $0
    sub(/( =| :| final|\[| *\{).*/, "", name)
    sub(/^[^(]* /, "", name)
    for (i = depth; i > 0; i--) name = space[i] name
    if (/^(static|const|using|namespace)/) name = folder " " name
    place = /^(using|namespace)/ ? $4 : file  # these may be repeated if they stand for the same thing
    if (name in places && places[name] != place) {
        print "error: " name " is defined in " places[name] " and in " place
        found = 1
    }
    places[name] = place
}
END { exit found }
