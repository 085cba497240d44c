# Two types of one name in one program also share their destructors and the like, so one of them frees what it never had.
# Reads the lines where namespaces and types begin or end, as grep finds them; tells such names, and fails if there are any.
{ file = $0; sub(/:.*/, "", file); sub(/^[^:]*:/, "") }
file != last { last = file; depth = 0 }
/^namespace.*\{$/ { space[++depth] = ($2 == "{" ? file : $2) "::" }
/^\}.*\/\/ namespace/ { depth-- }
/^(class|struct|union|enum|enum class) [A-Za-z_0-9:]+( final)?( :.*)? \{/ {
    name = $2 == "class" ? $3 : $2
    for (i = depth; i > 0; i--) name = space[i] name
    if (name in place && place[name] != file) {
        print "error: " name " is defined in " place[name] " and in " file
        found = 1
    }
    place[name] = file
}
END { exit found }
